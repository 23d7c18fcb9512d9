// On a bad connection a revert can overtake a change, and the back end then holds that change
// again.
import { take, takeEvery } from 'redux-saga/effects';
import { getApi } from '#core/api';
import { isProvisional } from '#core/booking/afterSale/rules';
import { isBooking } from '#core/store/bookingResponse';
import { catchUpAfterLoss, isClear } from '#core/store/common/changes/lostResponses';
import { call, guarded, select } from '#core/store/saga';
import { askWithBookingToken } from '../auth/workers';
import { afterSaleGateway } from './gateway';
import { leftRunning } from './ownChanges';
import { bookingNumberSelector } from './selectors/record';
import { bookingSlice, updatedBookingSeats } from './state';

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
  const mayBePending = isBooking(response) ? isProvisional(response.data) : !isClear(response);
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
    yield* askWithBookingToken((token, language) =>
      getApi().afterSaleRevertBooking(token, booking.bookingNumber, language),
    );
}
