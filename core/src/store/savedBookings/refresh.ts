import { delay, put } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { BookingAndTickets, Token } from '#core/api/records';
import { ensureToken } from '#core/store/APIAuth';
import { isOpen } from '#core/store/common/payment/bill';
import { ensureLocale } from '#core/store/locale';
import { dataOf, FailedResponse } from '#core/store/responses';
import { attempt, call, select, take } from '#core/store/saga';
import { ensureIdleCrmToken } from '#core/store/user/auth/crmToken';
import {
  fetchedBookings,
  updateBookings,
  upcomingBookingsSelector as accountBookingsSelector,
  userBookingsStatusSelector,
} from '#core/store/user/bookings';
import {
  deleteVeryOldBookings,
  fetchTicketsStatus,
  type fetchTrip,
  refreshedBookingsAndTickets,
} from './actions';
import { bookingHasNoSegment, isReadable, isSameVersion, needsTickets } from './copies';
import type { SavedBookingsState } from './reducer';
import {
  isNewsAwaitedSelector,
  savedBookingsByNumberSelector,
  savedBookingsSlice,
  upcomingBookingsSelector,
} from './selectors';

interface Wanted {
  bookingNumber: string;
  email?: string;
}

const FIRST_PAUSE_MS = 10_000;
const LONGEST_PAUSE_MS = 300_000;

/**
 * The copies must be true before the phone goes offline. So they are refreshed again, less and less
 * often, while a request has failed, a payment is open or a ticket is missing or in doubt.
 */
export function* keepFresh() {
  for (let pause = FIRST_PAUSE_MS; ; pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
    const isComplete = yield* attempt(refreshAll());
    if (isComplete && !(yield* select(isNewsAwaitedSelector))) return;
    yield delay(pause);
  }
}

function* refreshAll() {
  yield put(deleteVeryOldBookings());
  const customerToken = yield* attempt(ensureIdleCrmToken());
  const hasList = !customerToken || (yield* refreshAccountBookings());
  return (yield* refreshCopies(customerToken)) && hasList;
}

/** What was bought elsewhere is only in the account's list. */
function* refreshAccountBookings() {
  if ((yield* select(userBookingsStatusSelector)) !== 'loading') yield put(updateBookings());
  const { error } = yield* take(fetchedBookings);
  return !error;
}

function* refreshCopies(customerToken?: Token): Generator<unknown, boolean> {
  const language = yield* ensureLocale();
  const saved = yield* select(savedBookingsSlice);
  const wanted = yield* wantedBookings(!!customerToken);
  if (wanted.length === 0) return true;

  const isSameLanguage = saved.language === language;
  const bookings = wanted.map(booking => ({
    ...booking,
    lastModified: isSameLanguage ? lastModifiedOf(saved, booking.bookingNumber) : undefined,
  }));

  yield put(fetchTicketsStatus('loading'));
  const bearerToken = customerToken ?? (yield* ensureToken());
  const response = yield* call(getApi().afterSaleGetBookingsAndTickets, language, {
    bearerToken,
    bookings,
  });
  // The back end has ended the customer's session: numbers and e-mails still open the bookings.
  if (customerToken && response.status === 401) return yield* refreshCopies();

  const found = response.ok ? response.data : undefined;
  yield put(fetchTicketsStatus(found ? 'success' : 'error'));
  if (found) yield put(refreshedBookingsAndTickets(yield* notOvertaken(found, saved), language));
  return !!found;
}

/**
 * Without the bookings that were changed on this device after the request had been sent, or that are
 * being paid for: the response may be older than the payment.
 */
function* notOvertaken(found: BookingAndTickets[], asked: SavedBookingsState) {
  const current = yield* select(savedBookingsByNumberSelector);
  const bill = yield* select(({ afterSale }) => afterSale.bill);
  const paidNumber = isOpen(bill) ? bill.booking?.bookingNumber : undefined;

  return found.filter(({ booking }) => {
    if (booking.bookingNumber === paidNumber) return false;
    const copy = current[booking.bookingNumber];
    return (
      copy === asked.bookingsByNumber[booking.bookingNumber] ||
      (copy && isSameVersion(copy, booking))
    );
  });
}

/** One response holds the trains, seats and codes, so no ticket shows under another train. */
export function* loadTrip({ payload }: ReturnType<typeof fetchTrip>) {
  const saved = yield* select(savedBookingsSlice);
  const language = yield* ensureLocale();
  const bearerToken = yield* payload.email ? ensureToken() : ensureIdleCrmToken();
  const request = { bearerToken, bookings: [payload] };
  const response = yield* call(getApi().afterSaleGetBookingsAndTickets, language, request);
  const found = dataOf(response);
  yield put(refreshedBookingsAndTickets(yield* notOvertaken(found, saved)));
  if (!found[0]?.tickets) throw new FailedResponse(response, 'unknown');
}

/** The purchases too: the back end leaves out what was not paid, as it does any unknown number. */
function* wantedBookings(isCustomer: boolean): Generator<unknown, Wanted[]> {
  const { purchases = [] } = yield* select(savedBookingsSlice);
  const ofAccount = isCustomer ? yield* select(accountBookingsSelector) : [];
  const wanted: Wanted[] = [
    ...ofAccount.map(({ bookingReference }) => ({ bookingNumber: bookingReference })),
    ...(yield* readableBookings()),
    ...(yield* unreadableBookings()),
    ...purchases.map(({ bookingNumber, email }) => ({ bookingNumber, email })),
  ];
  return wanted.filter(
    ({ bookingNumber }, index) =>
      wanted.findIndex(other => other.bookingNumber === bookingNumber) === index,
  );
}

function* readableBookings() {
  const upcoming = yield* select(upcomingBookingsSelector);
  return upcoming.map(({ bookingReference, email }) => ({
    bookingNumber: bookingReference,
    email,
  }));
}

/** Their dates cannot be trusted, so each may be an upcoming one. */
function* unreadableBookings() {
  return Object.entries(yield* select(savedBookingsByNumberSelector))
    .filter(([, booking]) => !isReadable(booking))
    .map(([bookingNumber, { customer }]) => ({ bookingNumber, email: customer?.email }));
}

/**
 * The back end skips a booking whose date is in the request. So the date is sent only for a copy
 * that opens offline, with its tickets. The copy saved by a sale does not.
 */
function lastModifiedOf(saved: SavedBookingsState, bookingNumber: string) {
  const booking = saved.bookingsByNumber[bookingNumber];
  if (!booking?.isAftersale || !isReadable(booking) || bookingHasNoSegment(booking))
    return undefined;

  return needsTickets(booking, saved.ticketsByNumber[bookingNumber])
    ? undefined
    : booking.lastModified || undefined;
}
