import { type Action, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { BookingAndTickets, BookingRecord, TicketsDetails, Travel } from '#core/api/records';
import { hasArrived, isCancelled } from '#core/booking/trains';
import { firmBookingIn, isFirmResult } from '#core/store/afterSale/booking/firmResult';
import { fetchedTickets as fetchedAfterSaleTickets } from '#core/store/afterSale/tickets';
import type { RequestStatus } from '#core/store/request';
import { startedPurchase } from '#core/store/sale/payment/actions';
import { fetchedTickets as fetchedSaleTickets } from '#core/store/sale/tickets';
import { deletedAccount, setAccountData } from '#core/store/user/account/state';
import { logout, resetAuth } from '#core/store/user/auth/state';
import { isSameData } from '#core/utils/isSameData';
import { now } from '#core/utils/time/clock';
import * as actions from './actions';
import { filterVeryOldBookings } from './age';
import {
  asPaid,
  isReadable,
  isSameVersion,
  nullifyQrCodeFromTicketsDetails,
  ticketsAfterChange,
  trainsOf,
} from './copies';
import type { TripServiceInfo } from './nextTrip';

/**
 * A sale whose payment has started, and whose tickets are not on the device yet. It may be paid
 * without the app knowing: the response was lost, or the app was closed at the bank's page.
 */
interface Purchase {
  bookingNumber: string;
  email?: string;
  startedAtMs: number;
}

/** Far longer than a bank takes to answer. A booking that is unknown by then was never paid. */
const GIVE_UP_AFTER_MS = 86_400_000;

/** The purchases to request again, after a response that returned the bookings in `found`. */
const stillAwaited = (purchases: Purchase[], found: BookingAndTickets[], nowMs: number) =>
  purchases.filter(
    ({ bookingNumber, startedAtMs }) =>
      nowMs - startedAtMs < GIVE_UP_AFTER_MS &&
      !found.some(({ booking }) => booking.bookingNumber === bookingNumber),
  );

export interface SavedBookingsState {
  bookingsByNumber: Record<string, BookingRecord>;
  ticketsByNumber: Record<string, TicketsDetails>;
  purchases?: Purchase[];
  /** During a customer's session: what was on the device before it, and is perhaps in no account. */
  guestNumbers?: string[];
  /** The last customer, and which bookings are theirs once the session has ended by itself. */
  customer?: { email: string; numbers: string[] };
  /**
   * By booking number, the last change that was made on this device: the text is the end of its hold.
   * If that is unknown, the number is when it was sent, by the back end's clock.
   */
  startedChanges?: Record<string, string | number | undefined>;
  /** The booking of which the after-sale shows the copy, until it can be read again. */
  shownCopy?: string;
  serviceInfo?: TripServiceInfo;
  vedereviroAvailability: { afterSaleBooking?: BookingRecord };
  /** The status of the last refresh that had bookings to request. */
  fetchTicketsStatus?: RequestStatus;
  /** The language of that refresh. */
  language?: string;
}

export const INITIAL_STATE: SavedBookingsState = {
  bookingsByNumber: {},
  ticketsByNumber: {},
  vedereviroAvailability: {},
};

function keepBooking(state: SavedBookingsState, booking: BookingRecord) {
  state.bookingsByNumber[booking.bookingNumber] = booking;
}

function keepChangedBooking(state: SavedBookingsState, booking: BookingRecord) {
  const { bookingNumber } = booking;
  const before = state.bookingsByNumber[bookingNumber];
  const left = before && ticketsAfterChange(state.ticketsByNumber[bookingNumber], before, booking);
  if (left) state.ticketsByNumber[bookingNumber] = left;
  else if (before) delete state.ticketsByNumber[bookingNumber];
  keepBooking(state, booking);
}

function doubtTickets(state: SavedBookingsState, bookingNumber: string) {
  for (const train of trainsOf(state.ticketsByNumber[bookingNumber])) train.isInDoubt = true;
}

/** For a booking that comes without its tickets. Those on the device stay as long as they are valid. */
function keepFirmBooking(state: SavedBookingsState, booking: BookingRecord) {
  const before = state.bookingsByNumber[booking.bookingNumber];
  // Until the bank has decided, only the old trains and tickets are valid.
  if (before && booking.paymentPending) {
    before.paymentPending = true;
    doubtTickets(state, booking.bookingNumber);
  } else if (before && isSameVersion(before, booking)) keepBooking(state, booking);
  else keepChangedBooking(state, booking);
}

function keepTickets(state: SavedBookingsState, bookingNumber: string, tickets?: TicketsDetails) {
  if (tickets) state.ticketsByNumber[bookingNumber] = nullifyQrCodeFromTicketsDetails(tickets);
  else delete state.ticketsByNumber[bookingNumber];

  // Until the bank has decided on the payment of a change, the back end returns the old tickets.
  const booking = state.bookingsByNumber[bookingNumber];
  if (booking?.paymentPending && booking.isTicketAvailable) doubtTickets(state, bookingNumber);
}

const numbersOf = ({ bookingsByNumber, purchases = [] }: SavedBookingsState) => [
  ...Object.keys(bookingsByNumber),
  ...purchases.map(({ bookingNumber }) => bookingNumber),
];

function onlyWith(state: SavedBookingsState, numbers: string[]): SavedBookingsState {
  const pick = <Value>(values: Record<string, Value> = {}) =>
    Object.fromEntries(Object.entries(values).filter(([number]) => numbers.includes(number)));
  const ifKept = <News extends { bookingNumber: string }>(news?: News) =>
    news && numbers.includes(news.bookingNumber) ? news : undefined;

  return {
    ...INITIAL_STATE,
    customer: state.customer,
    bookingsByNumber: pick(state.bookingsByNumber),
    ticketsByNumber: pick(state.ticketsByNumber),
    startedChanges: pick(state.startedChanges),
    purchases: state.purchases?.filter(ifKept),
    serviceInfo: ifKept(state.serviceInfo),
    vedereviroAvailability: {
      afterSaleBooking: ifKept(state.vedereviroAvailability.afterSaleBooking),
    },
  };
}

/** Another customer's log-in takes away what the last one has left, but nothing of a guest's. */
function startSession(state: SavedBookingsState, email: string): SavedBookingsState {
  const { numbers = [] } = state.customer ?? {};
  const guestNumbers =
    state.guestNumbers ?? numbersOf(state).filter(number => !numbers.includes(number));
  const kept =
    state.guestNumbers || state.customer?.email === email ? state : onlyWith(state, guestNumbers);
  return { ...kept, guestNumbers, customer: { email, numbers: [] } };
}

/**
 * Offline nobody can log in again, so the customer's trips to come stay on the device as well. What a
 * guest buys from here on belongs to nobody's account.
 */
function endSession(state: SavedBookingsState): SavedBookingsState {
  const { bookingsByNumber, guestNumbers, customer } = state;
  if (!guestNumbers) return state;

  const hasPassed = (booking?: BookingRecord) =>
    isReadable(booking) && [booking?.outbound, booking?.inbound].every(isOver);
  const numbers = numbersOf(state).filter(number => !guestNumbers.includes(number));
  const toCome = numbers.filter(number => !hasPassed(bookingsByNumber[number]));
  return {
    ...onlyWith(state, [...guestNumbers, ...toCome]),
    customer: customer && { ...customer, numbers },
  };
}

const isOver = (travel?: Travel | null) => !travel || isCancelled(travel) || hasArrived(travel);

const reduce = createReducer(INITIAL_STATE, builder => {
  builder.addCase(startedPurchase, (state, { payload }) => {
    const others = state.purchases?.filter(other => other.bookingNumber !== payload.bookingNumber);
    state.purchases = [...(others ?? []), { ...payload, startedAtMs: now().getTime() }];
  });
  builder.addCase(actions.saveSaleBooking, (state, { payload }) => keepBooking(state, payload));
  builder.addCase(actions.refreshedBookingsAndTickets, (state, { payload, meta }) => {
    for (const { booking, tickets } of payload) {
      if (trainsOf(tickets).length > 0 || !booking.isTicketAvailable) {
        keepBooking(state, booking);
        keepTickets(state, booking.bookingNumber, tickets);
      } else keepFirmBooking(state, booking);
    }
    state.purchases &&= stillAwaited(state.purchases, payload, now().getTime());
    state.language = meta.language ?? state.language;
  });
  builder.addCase(actions.submittedChange, (state, { payload }) => doubtTickets(state, payload));
  builder.addCase(actions.refusedChange, (state, { payload }) => {
    for (const train of trainsOf(state.ticketsByNumber[payload])) delete train.isInDoubt;
  });
  builder.addCase(actions.savePaidBooking, (state, { payload }) => {
    keepChangedBooking(state, asPaid(payload));
  });
  builder.addCase(actions.notedChange, (state, { payload: { bookingNumber, hold } }) => {
    state.startedChanges = { ...state.startedChanges, [bookingNumber]: hold };
  });
  builder.addCase(actions.showedCopy, (state, { payload }) => {
    state.shownCopy = payload;
  });
  builder.addCase(actions.deletedVeryOldBookings, state => {
    const isToKeep = filterVeryOldBookings(now());
    for (const [bookingNumber, booking] of Object.entries(state.bookingsByNumber)) {
      if (isToKeep(booking)) continue;
      delete state.bookingsByNumber[bookingNumber];
      delete state.ticketsByNumber[bookingNumber];
    }
  });
  builder.addCase(actions.fetchTicketsStatus, (state, { payload }) => {
    state.fetchTicketsStatus = payload;
  });
  builder.addCase(actions.refreshedNextTripVedereviroEligibility, (state, { payload }) => {
    state.vedereviroAvailability = { afterSaleBooking: payload };
  });
  builder.addCase(actions.fetchedServiceInfo, (state, { payload }) => {
    state.serviceInfo = payload;
  });
  builder.addCase(setAccountData, (state, { payload, error }) =>
    error ? state : startSession(state, payload.email),
  );
  builder.addCase(resetAuth, endSession);
  // No account holds the trips to come any more, so the next customer's login leaves them.
  builder.addCase(deletedAccount, state => ({ ...endSession(state), customer: undefined }));
  builder.addCase(logout, (state, { payload }) =>
    payload?.isByApp ? endSession(state) : INITIAL_STATE,
  );
  builder.addCase(actions.reset, () => INITIAL_STATE);
  builder.addMatcher(isFirmResult, (state, result) => {
    delete state.shownCopy;
    keepFirmBooking(state, firmBookingIn(result));
  });
  builder.addMatcher(
    isAnyOf(fetchedSaleTickets, fetchedAfterSaleTickets),
    (state, { payload, error }) => {
      if (!error) keepTickets(state, payload.bookingNumber, payload.data);
    },
  );
});

/**
 * The copies are refreshed often, and mostly for nothing. What equals the copy before keeps its
 * identity, so that megabytes are not drawn and stored again.
 */
export function savedBookingsReducer(before: SavedBookingsState | undefined, action: Action) {
  const after = reduce(before, action);
  if (!before || after === before) return after;

  const fields = Object.entries(after).map(([name, value]) => {
    const held = before[name as keyof SavedBookingsState];
    return [name, isSameData(held, value) ? held : value];
  });
  return Object.fromEntries(fields) as SavedBookingsState;
}
