// Loading a booking drops only a pending change of the same session. One that a restart or a link
// has cut short would stay on the back end, and be paid together with the next change.
import type { Action } from '@reduxjs/toolkit';
import { put, takeEvery } from 'redux-saga/effects';
import { failureOf, getApi } from '#core/api';
import type { BookingRecord } from '#core/api/records';
import type { ApiResponse } from '#core/api/response';
import type { Ask } from '#core/store/ask';
import { bookingOf, isBooking } from '#core/store/bookingResponse';
import { isClear, isDenied } from '#core/store/common/changes/lostResponses';
import { RequestFailure } from '#core/store/failure';
import { guarded, select } from '#core/store/saga';
import { notedChange } from '#core/store/savedBookings/actions';
import { savedBookingsSlice } from '#core/store/savedBookings/selectors';
import type { RootState } from '#core/store/state';
import { askForBooking } from '../auth/workers';
import { bookingNumberSelector } from './selectors/record';
import { updateBookingSeats, updatedBookingSeats } from './state';

/** While the response to a change is missing, which it may be for ever. */
const UNKNOWN = 'unknown';

const startedChangeSelector = (bookingNumber: string) => (state: RootState) =>
  savedBookingsSlice(state).startedChanges?.[bookingNumber];

/** Sends a change. The device notes it first, as the app may be closed before the response. */
export const askForOwnChange: Ask = function* (operation) {
  const bookingNumber = (yield* select(bookingNumberSelector)) ?? '';
  const before = yield* select(startedChangeSelector(bookingNumber));
  yield put(notedChange(bookingNumber, UNKNOWN));

  const response = yield* askForBooking(operation);
  const outcome = response as ApiResponse<BookingRecord>;
  if (isBooking(outcome)) yield put(notedChange(bookingNumber, outcome.data.expiryTimestamp));
  else if (isClear(outcome)) yield put(notedChange(bookingNumber, before));
  return response;
};

/** The seat map sends its changes itself. */
export const watchOwnSeats = () =>
  takeEvery([updateBookingSeats.type, updatedBookingSeats.type], guarded(noteSeats));

function* noteSeats(action: Action) {
  const bookingNumber = (yield* select(bookingNumberSelector)) ?? '';
  const hasCome = updatedBookingSeats.match(action) && !action.error;
  yield put(notedChange(bookingNumber, hasCome ? action.payload.expiryTimestamp : UNKNOWN));
}

export function* discardLeftover({ bookingNumber, crcPending, paymentPending }: BookingRecord) {
  const ownHold = yield* select(startedChangeSelector(bookingNumber));
  // A change that awaits a payment has not been given up.
  if (!ownHold || crcPending || paymentPending) return;

  const pending = bookingOf(
    yield* askForBooking((token, language) =>
      getApi().afterSaleGetBookingWithoutRevert(token, bookingNumber, language),
    ),
  );
  // Every step of a change renews its hold, so another time is that of another device.
  if (ownHold === UNKNOWN || ownHold === pending.expiryTimestamp) {
    const response = yield* askForBooking((token, language) =>
      getApi().afterSaleRevertBooking(token, bookingNumber, language),
    );
    if (!response.ok && !isDenied(response)) throw new RequestFailure(failureOf(response));
  }
  yield put(notedChange(bookingNumber));
}
