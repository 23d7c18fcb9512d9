import { put, takeLatest } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { bookingOf, firmBookingOf } from '../../bookingAnswer';
import { RequestFailure } from '../../failure';
import { sagaWithCallback, select } from '../../saga';
import { settle } from '../../settle';
import { askForBooking } from '../auth/askForBooking';
import { fetchBooking, fetchedBooking, revertAfterSale, revertedAfterSale } from './actions';
import { bookingNumberSelector, bookingStatusSelector } from './selectors';

export function* watchAfterSaleBooking() {
  yield takeLatest(fetchBooking.type, sagaWithCallback(loadBooking));
  yield takeLatest(revertAfterSale.type, sagaWithCallback(revertChanges));
}

const loadBooking = ({ payload }: ReturnType<typeof fetchBooking>) =>
  settle(fetchedBooking, readBooking(payload.bookingNumber), { isAwaited: bookingStatusSelector });

function* readBooking(bookingNumber: string) {
  const answer = yield* askForBooking((token, language) =>
    getApi().afterSaleGetBooking(token, bookingNumber, language),
  );
  return firmBookingOf(answer);
}

function* revertChanges() {
  const bookingNumber = yield* select(bookingNumberSelector);
  if (!bookingNumber)
    throw new RequestFailure('Booking must be created before dispatching revertBooking action');

  yield* settle(fetchedBooking, revertBooking(bookingNumber), { isAwaited: bookingStatusSelector });
  yield put(revertedAfterSale());
}

function* revertBooking(bookingNumber: string) {
  const answer = yield* askForBooking(token =>
    getApi().afterSaleRevertBooking(token, bookingNumber),
  );
  return bookingOf(answer);
}
