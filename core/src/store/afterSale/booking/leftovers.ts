// Loading a booking drops only a pending change of the same session. One that a restart or a link
// has cut short would stay on the back end, and be paid together with the next change.
import { put } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { BookingRecord } from '#core/api/records';
import { isProvisional } from '#core/booking/afterSale/rules';
import type { Ask } from '#core/store/ask';
import { bookingOf } from '#core/store/bookingResponse';
import { isDenied } from '#core/store/common/changes/lostResponses';
import { FailedResponse } from '#core/store/responses';
import { select } from '#core/store/saga';
import { notedChange } from '#core/store/savedBookings/actions';
import { isCopyShownSelector } from '#core/store/savedBookings/selectors';
import { backEndNow } from '#core/utils/time/clock';
import { askWithBookingToken } from '../auth/workers';
import { askForOwnChange, startedChangeSelector } from './ownChanges';
import { bookingSelector } from './selectors/record';
import { sendingChange } from './state';

const LONGEST_HOLD_MS = 3_600_000;

export function* discardLeftover({ bookingNumber, crcPending, paymentPending }: BookingRecord) {
  const ownHold = yield* select(startedChangeSelector(bookingNumber));
  // A change that awaits a payment has not been given up.
  if (!ownHold || crcPending || paymentPending) return;

  const pending = bookingOf(
    yield* askWithBookingToken((token, language) =>
      getApi().afterSaleGetBookingWithoutRevert(token, bookingNumber, language),
    ),
  );
  // Every step of a change renews its hold, so another time is that of another device.
  const isOwn =
    typeof ownHold === 'number'
      ? backEndNow().getTime() - ownHold < LONGEST_HOLD_MS
      : ownHold === pending.expiryTimestamp;
  if (isOwn) {
    const response = yield* askWithBookingToken((token, language) =>
      getApi().afterSaleRevertBooking(token, bookingNumber, language),
    );
    if (!response.ok && !isDenied(response)) throw new FailedResponse(response);
  }
  yield put(notedChange(bookingNumber));
}

/**
 * For a change. It drops the loading of the booking, which would take it back. So the first change of
 * the device's copy discards the leftover itself.
 */
export const askWithoutLeftover: Ask = function* (operation) {
  const booking = yield* select(bookingSelector);
  if (booking) yield put(sendingChange(booking.bookingNumber));
  if (booking && !isProvisional(booking) && (yield* select(isCopyShownSelector)))
    yield* discardLeftover(booking);
  return yield* askForOwnChange(operation);
};
