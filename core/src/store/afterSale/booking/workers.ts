import { put, takeLatest } from 'redux-saga/effects';
import { failureOf, getApi, refusalOf } from '../../../api';
import type { BookingRecord } from '../../../api/records';
import type { ApiResponse } from '../../../api/response';
import { sagaWithCallback, select } from '../../saga';
import { reportingTo } from '../../user/auth/askAsCustomer';
import { askForBooking } from '../auth/askForBooking';
import { resaleFailureOf } from '../resaleFailure';
import { fetchBooking, fetchedBooking, revertAfterSale, revertedAfterSale } from './actions';
import { bookingNumberSelector, bookingStatusSelector } from './selectors';

export function* watchAfterSaleBooking() {
  yield takeLatest(fetchBooking.type, sagaWithCallback(reporting(failed, loadBooking)));
  yield takeLatest(revertAfterSale.type, sagaWithCallback(revertChanges));
}

const reporting = reportingTo(bookingStatusSelector);
const failed = (failure: string) => fetchedBooking(undefined, failure);

/** A booking that does not say `error: null` is no success. */
function bookingOf(answer: ApiResponse<BookingRecord>, failure = failureOf(answer)) {
  if (!answer.ok || answer.data?.error !== null) throw new Error(failure);
  return answer.data;
}

function* loadBooking({ payload: { bookingNumber } }: ReturnType<typeof fetchBooking>) {
  const answer = yield* askForBooking((token, language) =>
    getApi().afterSaleGetBooking(token, bookingNumber, language),
  );
  const booking = bookingOf(answer, resaleFailureOf(refusalOf(answer)?.error?.code));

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
