import { put, takeLatest } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { bookingOf, firmBookingOf } from '../../bookingAnswer';
import { sagaWithCallback, select } from '../../saga';
import { reportingTo } from '../../user/auth/askAsCustomer';
import { askForBooking } from '../auth/askForBooking';
import { fetchBooking, fetchedBooking, revertAfterSale, revertedAfterSale } from './actions';
import { bookingNumberSelector, bookingStatusSelector } from './selectors';

export function* watchAfterSaleBooking() {
  yield takeLatest(fetchBooking.type, sagaWithCallback(reporting(failed, loadBooking)));
  yield takeLatest(revertAfterSale.type, sagaWithCallback(revertChanges));
}

const reporting = reportingTo(bookingStatusSelector);
const failed = (failure: string) => fetchedBooking(undefined, failure);

function* loadBooking({ payload: { bookingNumber } }: ReturnType<typeof fetchBooking>) {
  const answer = yield* askForBooking((token, language) =>
    getApi().afterSaleGetBooking(token, bookingNumber, language),
  );
  const booking = firmBookingOf(answer);

  yield put(fetchedBooking(booking));
  return booking;
}

function* revertChanges() {
  const bookingNumber = yield* select(bookingNumberSelector);
  if (!bookingNumber)
    throw new Error('Booking must be created before dispatching revertBooking action');

  yield* reporting(failed, revertBooking)(bookingNumber);
}

function* revertBooking(bookingNumber: string) {
  const answer = yield* askForBooking(token =>
    getApi().afterSaleRevertBooking(token, bookingNumber),
  );
  yield put(fetchedBooking(bookingOf(answer)));
  yield put(revertedAfterSale());
}
