// A change stays pending on the back end even if nobody waits for its response any more. The device
// notes each one, so that it can be dropped later without touching those of other devices.
import { createAction } from '@reduxjs/toolkit';
import { cancelled, put, takeLatest } from 'redux-saga/effects';
import type { BookingRecord } from '#core/api/records';
import type { ApiResponse } from '#core/api/response';
import type { Ask } from '#core/store/ask';
import { isBooking } from '#core/store/bookingResponse';
import { isClear } from '#core/store/common/changes/lostResponses';
import { call, guarded, select, take, unless } from '#core/store/saga';
import { notedChange } from '#core/store/savedBookings/actions';
import { savedBookingsSlice } from '#core/store/savedBookings/selectors';
import type { RootState } from '#core/store/state';
import { backEndNow } from '#core/utils/time/clock';
import { askWithBookingToken } from '../auth/workers';
import { bookingNumberSelector } from './selectors/record';
import {
  bypassedUpdateBookingSeats,
  sendingChange,
  updateBookingSeats,
  updatedBookingSeats,
} from './state';

/** Noted while the response to a change is missing, which it may be for ever. */
const sentNow = () => backEndNow().getTime();

export const startedChangeSelector = (bookingNumber: string) => (state: RootState) =>
  savedBookingsSlice(state).startedChanges?.[bookingNumber];

/** The worker that sent this change was cancelled before the response. */
export const leftRunning = createAction(
  'afterSale/booking/leftRunning',
  (bookingNumber: string, sending: Promise<ApiResponse<unknown>>) => ({
    payload: { bookingNumber },
    meta: { sending: sending as Promise<ApiResponse<BookingRecord>> },
  }),
);

export const askForOwnChange: Ask = function* (operation) {
  const bookingNumber = (yield* select(bookingNumberSelector)) ?? '';
  const before = yield* select(startedChangeSelector(bookingNumber));
  yield put(notedChange(bookingNumber, sentNow()));

  let sending: ReturnType<typeof operation> | undefined;
  try {
    const response = yield* call(() =>
      askWithBookingToken((token, language) => (sending = operation(token, language))),
    );
    const outcome = response as ApiResponse<BookingRecord>;
    if (isBooking(outcome)) yield put(notedChange(bookingNumber, outcome.data.expiryTimestamp));
    else if (isClear(outcome)) yield put(notedChange(bookingNumber, before));
    return response;
  } finally {
    const isCancelled: boolean = yield cancelled();
    if (isCancelled && sending) yield put(leftRunning(bookingNumber, sending));
    if (!sending) yield put(notedChange(bookingNumber, before));
  }
};

/** The seat map sends its changes itself, and nothing when no seat was chosen. */
export const watchOwnSeats = () => takeLatest(updateBookingSeats.type, guarded(noteSeats));

function* noteSeats() {
  const bookingNumber = (yield* select(bookingNumberSelector)) ?? '';
  const before = yield* select(startedChangeSelector(bookingNumber));
  yield put(sendingChange(bookingNumber));
  yield put(notedChange(bookingNumber, sentNow()));

  const saved = yield* unless([bypassedUpdateBookingSeats], take(updatedBookingSeats));
  if (!saved) yield put(notedChange(bookingNumber, before));
  else if (!saved.value.error)
    yield put(notedChange(bookingNumber, saved.value.payload.expiryTimestamp));
}
