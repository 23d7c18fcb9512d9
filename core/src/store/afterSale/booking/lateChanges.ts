// On a bad connection a revert can overtake a change, and the back end then holds that change
// again.
import { createAction } from '@reduxjs/toolkit';
import { cancelled, put, take, takeEvery } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { BookingRecord } from '#core/api/records';
import type { ApiResponse } from '#core/api/response';
import { isProvisional } from '#core/booking/afterSale/rules';
import { isBooking } from '#core/store/bookingResponse';
import type { Operation } from '#core/store/ask';
import { catchUpAfterLoss, isRefusal, sendChange } from '#core/store/common/changes/lostResponses';
import { call, guarded, select } from '#core/store/saga';
import { afterSaleGateway } from './gateway';
import { askForOwnChange } from './leftovers';
import { bookingNumberSelector } from './selectors/record';
import { bookingSlice, updatedBookingSeats } from './state';

type Sending = Promise<ApiResponse<BookingRecord>>;

const leftRunning = createAction(
  'afterSale/booking/leftRunning',
  (bookingNumber: string | undefined, sending: Sending) => ({
    payload: { bookingNumber },
    meta: { sending },
  }),
);

/** Sends a change. If its worker is cancelled, the watcher below takes over the response. */
export function* sendAndFollowUp(
  operation: Operation<BookingRecord>,
): Generator<unknown, ApiResponse<BookingRecord>> {
  const bookingNumber = yield* select(bookingNumberSelector);
  let sending: Sending | undefined;
  try {
    return yield* call(() =>
      sendChange(afterSaleGateway, (token, language) => (sending = operation(token, language))),
    );
  } finally {
    const isCancelled: boolean = yield cancelled();
    if (isCancelled && sending) yield put(leftRunning(bookingNumber, sending));
  }
}

export function* watchLateChanges() {
  yield takeEvery(leftRunning.type, guarded(cleanUp));
  yield takeEvery(updatedBookingSeats.type, guarded(cleanUpSeats));
}

/** The seat map sends its changes itself. A late one counts as failed, although it may be pending. */
function* cleanUpSeats({ error }: ReturnType<typeof updatedBookingSeats>) {
  if (!error) return;
  const hasFailedInTime = (yield* select(bookingSlice)).status === 'error';
  if (hasFailedInTime) yield* catchUpAfterLoss(afterSaleGateway);
  else yield* takeBack();
}

function* cleanUp({ payload, meta }: ReturnType<typeof leftRunning>) {
  const response = yield* call(() => meta.sending);
  const mayBePending = isBooking(response) ? isProvisional(response.data) : !isRefusal(response);
  if (mayBePending && (yield* select(bookingNumberSelector)) === payload.bookingNumber)
    yield* takeBack();
}

function* takeBack() {
  const before = yield* select(bookingNumberSelector);
  // The running request may be the next change, or may give up this one.
  while ((yield* select(bookingSlice)).status === 'loading') yield take('*');
  const { data: booking } = yield* select(bookingSlice);
  if (!booking || booking.bookingNumber !== before) return;

  // A revert would take the next change with it, so the cart shows both.
  if (isProvisional(booking)) yield* catchUpAfterLoss(afterSaleGateway);
  else
    yield* askForOwnChange((token, language) =>
      getApi().afterSaleRevertBooking(token, booking.bookingNumber, language),
    );
}
