import { put } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { BookingAndTickets } from '#core/api/records';
import { ensureToken } from '#core/store/APIAuth';
import { ensureLocale } from '#core/store/locale';
import { call, select } from '#core/store/saga';
import { customerToken } from '#core/store/user/auth/crmToken';
import { upcomingBookingsSelector as accountBookingsSelector } from '#core/store/user/bookings';
import {
  deleteVeryOldBookings,
  fetchTicketsStatus,
  refreshedBookingsAndTickets,
  type saveSaleBooking,
} from './actions';
import { bookingHasNoSegment, isReadable, needsTickets } from './copies';
import type { SavedBookingsState } from './reducer';
import {
  savedBookingsByNumberSelector,
  savedBookingsSlice,
  upcomingBookingsSelector,
} from './selectors';

type Wanted = { bookingNumber: string; email?: string };

export function* refreshUpcomingBookings() {
  const language = yield* ensureLocale();
  const saved = yield* select(savedBookingsSlice);
  yield put(deleteVeryOldBookings());

  const { bearerToken, upcoming } = yield* upcomingBookings();
  const wanted = withPurchases(upcoming, saved);
  if (wanted.length === 0) return;
  const isSameLanguage = saved.language === language;
  const bookings = wanted.map(booking => ({
    ...booking,
    lastModified: isSameLanguage ? lastModifiedOf(saved, booking.bookingNumber) : undefined,
  }));

  yield put(fetchTicketsStatus('loading'));
  const response = yield* call(getApi().afterSaleGetBookingsAndTickets, language, {
    bearerToken,
    bookings,
  });
  if (!response.ok || !response.data) {
    yield put(fetchTicketsStatus('error'));
    return;
  }

  yield put(fetchTicketsStatus('success'));
  yield put(refreshedBookingsAndTickets(yield* notOvertaken(response.data, saved), language));
  yield* refreshInNewLanguage();
}

/**
 * Without the bookings that were changed on this device after the request had been sent, and with
 * none of a customer whose session has ended since.
 */
function* notOvertaken(found: BookingAndTickets[], asked: SavedBookingsState) {
  const { bookingsByNumber: current, guestNumbers } = yield* select(savedBookingsSlice);
  if (asked.guestNumbers && asked.guestNumbers !== guestNumbers) return [];

  return found.filter(({ booking: { bookingNumber, lastModified } }) => {
    const copy = current[bookingNumber];
    return copy === asked.bookingsByNumber[bookingNumber] || copy?.lastModified === lastModified;
  });
}

/** The copies hold texts of the back end, such as notices. */
export function* refreshInNewLanguage(): Generator<unknown, void> {
  const { language } = yield* select(savedBookingsSlice);
  if (language && language !== (yield* ensureLocale())) yield* refreshUpcomingBookings();
}

/**
 * The copy saved by a sale cannot be opened offline. The traveller may close the app on the
 * confirmation screen, so the full copy is fetched at once.
 */
export function* fetchBoughtBooking({ payload }: ReturnType<typeof saveSaleBooking>) {
  yield* fetchCopies([{ bookingNumber: payload.bookingNumber, email: payload.customer?.email }]);
}

/** For a sale that ends without a confirmation: it may have been paid all the same. */
export function* fetchPurchases() {
  const wanted = withPurchases([], yield* select(savedBookingsSlice));
  if (wanted.length > 0) yield* fetchCopies(wanted);
}

function* fetchCopies(bookings: Wanted[]) {
  const request = { bearerToken: yield* ensureToken(), bookings };
  const language = yield* ensureLocale();
  const response = yield* call(getApi().afterSaleGetBookingsAndTickets, language, request);
  if (response.ok && response.data) yield put(refreshedBookingsAndTickets(response.data));
}

/** The back end leaves out a purchase that was not paid, as it does any unknown number. */
const withPurchases = (upcoming: Wanted[], { purchases = [] }: SavedBookingsState) =>
  withOthers(
    upcoming,
    purchases.map(({ bookingNumber, email }) => ({ bookingNumber, email })),
  );

const withOthers = (bookings: Wanted[], others: Wanted[]) => [
  ...bookings,
  ...others.filter(
    ({ bookingNumber }) => !bookings.some(known => known.bookingNumber === bookingNumber),
  ),
];

/** Those of the customer's account, and those opened on the device, each by its e-mail. */
function* upcomingBookings() {
  const crmToken = yield* customerToken();
  const onDevice = [...(yield* readableBookings()), ...(yield* unreadableBookings())];
  if (!crmToken) return { bearerToken: yield* ensureToken(), upcoming: onDevice };

  const ofAccount = yield* select(accountBookingsSelector);
  const upcoming = ofAccount.map(({ bookingReference }) => ({ bookingNumber: bookingReference }));
  return { bearerToken: crmToken, upcoming: withOthers(upcoming, onDevice) };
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
    : booking.lastModified;
}
