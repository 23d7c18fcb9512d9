import { put } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { firmBookingOf } from '../../bookingResponse';
import { settle } from '../../settle';
import { askForBooking } from '../auth/workers';
import { refreshServiceInfo } from '../serviceInfo';
import { fetchedBooking, revertedAfterSale, type fetchBooking } from './actions';
import { askForChange, changeBooking, heldBooking, noBookingFor } from './change';
import { discardLeftover } from './leftovers';
import { bookingStatusSelector } from './selectors/record';

export function* loadBooking({ payload: { bookingNumber } }: ReturnType<typeof fetchBooking>) {
  const booking = yield* settle(fetchedBooking, firmBooking(bookingNumber), {
    isAwaited: bookingStatusSelector,
  });
  yield* refreshServiceInfo();
  return booking;
}

function* firmBooking(bookingNumber: string) {
  const response = yield* askForBooking((token, language) =>
    getApi().afterSaleGetBooking(token, bookingNumber, language),
  );
  const booking = firmBookingOf(response);
  yield* discardLeftover(booking);
  return booking;
}

export function* revertChanges() {
  yield* changeBooking(fetchedBooking, withoutChanges());
  yield put(revertedAfterSale());
}

function* withoutChanges() {
  const { bookingNumber } = yield* heldBooking(noBookingFor('revertBooking'));
  return yield* askForChange(token => getApi().afterSaleRevertBooking(token, bookingNumber));
}
