// Loading a booking drops only a pending change of the same session. One that a restart or a link
// has cut short would stay on the back end, and be paid together with the next change.
import { put, takeEvery } from 'redux-saga/effects';
import { failureOf, getApi } from '#core/api';
import type { BookingRecord } from '#core/api/records';
import { isDenied } from '#core/store/common/changes/lostResponses';
import { RequestFailure } from '#core/store/failure';
import { guarded, select } from '#core/store/saga';
import { discardedChange, startedChange } from '#core/store/savedBookings/actions';
import { savedBookingsSlice } from '#core/store/savedBookings/selectors';
import { askForBooking } from '../auth/workers';
import { appliedPath } from '../navigation/state';
import { bookingNumberSelector } from './selectors/record';
import { rebookBooking } from './state';

/** Every change starts with its path, except a change of station, which rebooks first. */
export const watchStartedChanges = () =>
  takeEvery([appliedPath.type, rebookBooking.type], guarded(noteStart));

function* noteStart() {
  const bookingNumber = yield* select(bookingNumberSelector);
  if (bookingNumber) yield put(startedChange(bookingNumber));
}

export function* discardLeftover({ bookingNumber, crcPending, paymentPending }: BookingRecord) {
  const { startedChanges } = yield* select(savedBookingsSlice);
  // A change that awaits a payment has not been given up.
  if (!startedChanges?.[bookingNumber] || crcPending || paymentPending) return;

  const response = yield* askForBooking((token, language) =>
    getApi().afterSaleRevertBooking(token, bookingNumber, language),
  );
  if (!response.ok && !isDenied(response)) throw new RequestFailure(failureOf(response));
  yield put(discardedChange(bookingNumber));
}
