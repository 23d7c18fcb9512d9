import { call, delay, put, race, take, takeEvery, takeLatest, throttle } from 'redux-saga/effects';
import type { BookingRecord } from '#core/api/records';
import { isProvisional } from '#core/booking/afterSale/rules';
import { resetAfterSale } from '#core/store/afterSale/actions';
import { isFirmResult } from '#core/store/afterSale/booking/firmResult';
import { bookingSelector } from '#core/store/afterSale/booking/selectors/record';
import { fetchedCopy } from '#core/store/afterSale/booking/state';
import { fetchedTickets } from '#core/store/afterSale/tickets';
import { RequestFailure } from '#core/store/failure';
import { ensureLocale, setLocale } from '#core/store/locale';
import { resumed } from '#core/store/resume';
import { attempt, guarded, sagaWithCallback, select, unless } from '#core/store/saga';
import { startedPurchase } from '#core/store/sale/payment/actions';
import { whileLoggedIn } from '#core/store/user/auth/crmToken';
import { logout, resetAuth, setAuthenticated } from '#core/store/user/auth/state';
import { hasBookingsSelector } from '#core/store/user/bookings';
import * as actions from './actions';
import { bookingHasNoSegment, isReadable, ticketHasNoSegment } from './copies';
import { checkResaleEligibility, loadServiceInfo } from './nextTripNews';
import { keepFresh, loadTrip } from './refresh';
import {
  isNewsAwaitedSelector,
  savedBookingsByNumberSelector,
  savedBookingsSlice,
  savedTicketsByNumberSelector,
} from './selectors';

const REFRESH_PAUSE_MS = 60_000;
const PURGE_PAUSE_MS = 86_400_000;
const POLL_PAUSE_MS = 120_000;
/** The network has this long to answer before the copy is shown. */
const HEAD_START_MS = 2000;

export function* watchSavedBookings() {
  yield throttle(REFRESH_PAUSE_MS, actions.refreshUpcomingBookingsNonCrm.type, askForRefresh);
  yield throttle(REFRESH_PAUSE_MS, actions.refreshUpcomingBookingsCrm.type, askForRefresh);
  yield takeEvery(setLocale.type, guarded(followLanguage));
  yield takeEvery(setAuthenticated.type, guarded(followLogin));
  yield takeLatest(NEWS, keepFresh);
  yield takeEvery(isFirmResult, guarded(followChange));
  yield takeEvery(actions.fetchTrip.type, sagaWithCallback(loadTripInSession));
  yield throttle(PURGE_PAUSE_MS, actions.deleteVeryOldBookings.type, guarded(purge));
  yield takeLatest(actions.loadSavedBookingInAfterSale.type, sagaWithCallback(showSavedBooking));
  yield takeLatest(actions.loadSavedTicketsInAfterSale.type, sagaWithCallback(showSavedTickets));
  yield takeLatest(actions.getServiceInfo.type, pollServiceInfo);
  yield takeLatest(
    actions.refreshNextTripVedereviroEligibility.type,
    droppedAtLogout(checkResaleEligibility),
  );
}

/**
 * After each of these the device may lack a booking, or hold an old one. Each also drops the responses
 * to what was asked before it: after a logout, they would store again what it has just removed.
 */
const NEWS = [
  actions.refreshBookings,
  resumed,
  startedPurchase,
  actions.saveSaleBooking,
  actions.savePaidBooking,
  logout,
  resetAuth,
  actions.reset,
].map(({ type }) => type);

function* askForRefresh() {
  yield put(actions.refreshBookings());
}

/** The copies hold texts of the back end, such as notices. */
function* followLanguage() {
  const { language } = yield* select(savedBookingsSlice);
  if (language && language !== (yield* ensureLocale())) yield put(actions.refreshBookings());
}

/** The new tickets come together with their trains, and before the phone goes offline. */
function* followChange() {
  if (yield* select(isNewsAwaitedSelector)) yield put(actions.refreshBookings());
}

/** The account is loaded again and again. Only after a login its list of bookings is missing. */
function* followLogin() {
  if (!(yield* select(hasBookingsSelector))) yield put(actions.refreshBookings());
}

/** A late response would store again what the logout has just removed. */
const droppedAtLogout = <Args extends unknown[]>(
  worker: (...args: Args) => Generator<unknown, void>,
) => guarded((...args: Args) => unless([logout, actions.reset], worker(...args)));

const loadTripInSession = (action: ReturnType<typeof actions.fetchTrip>) =>
  whileLoggedIn(loadTrip(action));

function* purge() {
  yield put(actions.deletedVeryOldBookings());
}

/**
 * Each drops a running request and starts the next at once: the trip may be gone, may open only by its
 * e-mail from now on, or may need texts in another language.
 */
const POLL_ENDS = [setLocale, logout, resetAuth, actions.reset].map(({ type }) => type);

function* pollServiceInfo() {
  while (true) yield race([call(pollUntilCancelled), take(POLL_ENDS)]);
}

function* pollUntilCancelled() {
  while (true) {
    yield* attempt(loadServiceInfo());
    yield delay(POLL_PAUSE_MS);
  }
}

function* headStart() {
  yield delay(HEAD_START_MS);
}

/** Waits for the network. The traveller may open another booking meanwhile. */
function* isStillWanted(bookingNumber: string) {
  const hasWaited = yield* unless([resetAfterSale], headStart());
  const shown = yield* select(bookingSelector);
  return !!hasWaited && (!shown || shown.bookingNumber === bookingNumber);
}

/** A stored copy does not include a change that is pending, may be pending, or was just confirmed. */
const isOutdated = (copy: BookingRecord, shown?: BookingRecord) =>
  !!shown && (isProvisional(shown) || shown.isStale || shown.lastModified !== copy.lastModified);

function* showSavedBooking({
  payload: bookingNumber,
}: ReturnType<typeof actions.loadSavedBookingInAfterSale>) {
  if (!bookingNumber || !(yield* isStillWanted(bookingNumber))) return;

  const booking = (yield* select(savedBookingsByNumberSelector))[bookingNumber];
  if (bookingHasNoSegment(booking)) {
    console.info('not loading cached booking because its an old pre-correspondance booking');
    return;
  }
  if (!booking?.isAftersale || !isReadable(booking))
    throw new RequestFailure(
      "can't load booking because no saved after sale version could be found",
    );

  const shown = yield* select(bookingSelector);
  if (!isOutdated(booking, shown)) yield put(fetchedCopy(booking));
  if (!shown || shown.isStale) yield put(actions.showedCopy(bookingNumber));
}

function* showSavedTickets({
  payload: bookingNumber,
}: ReturnType<typeof actions.loadSavedTicketsInAfterSale>) {
  if (!bookingNumber || !(yield* isStillWanted(bookingNumber))) return;

  const tickets = (yield* select(savedTicketsByNumberSelector))[bookingNumber];
  if (ticketHasNoSegment(tickets)) {
    console.info('not loading cached tickets because its an old pre-correspondance ticket');
    return;
  }
  if (!tickets) throw new RequestFailure("didn't found saved tickets");

  yield put(fetchedTickets(bookingNumber, tickets));
}
