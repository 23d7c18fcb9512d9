// A change passes these functions, the outermost first. Each averts one danger:
// - `takeLatestChange`: a double tap sends it twice.
// - `forOpenBooking` or `forPendingChange`: its late response shows on the next booking, or brings back
//   a change that was given up.
// - `changeBooking`: the page waits for ever after a failure, or hides what another device has changed.
// - `doubtingTickets`, for a cancellation: a void ticket looks valid.
// - `trying`, for a cancellation: it is done after the app has given up, and a second try is refused.
// - `unlessMade`: a second try is refused, although the first one was applied.
// - `sendChange`: after a lost response the cart shows one thing, and the payment takes another.
// - `askWithoutLeftover`: what a restart has cut short is paid with it.
// - `askForOwnChange`: it stays pending after the traveller has left, and is paid with the next one.
import type { Action } from '@reduxjs/toolkit';
import type { BookingRecord } from '#core/api/records';
import { isSameCart, type CartPart } from '#core/booking/comparison';
import { FAILURES } from '#core/constants/payment';
import type { ResultArgs } from '#core/store/actions';
import type { Operation } from '#core/store/ask';
import { bookingOf, type BookingFailure } from '#core/store/bookingResponse';
import { isSettled, requireBooking } from '#core/store/common/changes/gateway';
import { sendChange, showCurrent } from '#core/store/common/changes/lostResponses';
import { voucherRefusalOf } from '#core/store/common/changes/vouchers';
import { RequestFailure } from '#core/store/failure';
import { select } from '#core/store/saga';
import { savedBookingsByNumberSelector } from '#core/store/savedBookings/selectors';
import { settle } from '#core/store/settle';
import type { RootState } from '#core/store/state';
import { askWithBookingToken } from '../auth/workers';
import { afterSaleGateway } from './gateway';
import { bookingNumberSelector, bookingSelector, bookingStatusSelector } from './selectors/record';

export { noBookingFor } from '#core/store/common/changes/gateway';

export const notRetrievedFor = (action: string) =>
  `Booking must be retrieved before dispatching ${action} action`;

export const heldBooking = (failure: string) => requireBooking(afterSaleGateway, failure);

export function* askForRecord(operation: Operation<BookingRecord>) {
  return bookingOf(yield* askWithBookingToken(operation));
}

/** Also reads the booking again when the response leaves open whether the change was made. */
export function* askForChange(operation: Operation<BookingRecord>) {
  return bookingOf(yield* sendChange(afterSaleGateway, operation));
}

/**
 * Dispatches the result of a booking request, then returns the new record or throws. A late
 * response never restores a booking that was cleared meanwhile. With `changing`, the request fails if
 * the response differs in any other part: another device has changed the booking, or the back end has
 * dropped the earlier steps of this change.
 */
export function* changeBooking(
  result: (...outcome: ResultArgs<BookingRecord, BookingFailure>) => Action | undefined,
  work: Generator<unknown, BookingRecord>,
  changing?: CartPart[],
) {
  const asked = yield* select(bookingNumberSelector);
  const isAwaited = (state: RootState) =>
    bookingStatusSelector(state) && bookingNumberSelector(state) === asked;

  return yield* settle(result, changing ? onlyChanging(changing, work) : work, {
    isAwaited,
    detailOf: voucherRefusalOf,
  });
}

function* onlyChanging(parts: CartPart[], work: Generator<unknown, BookingRecord>) {
  const shown = yield* select(bookingSelector);
  const booking = yield* work;
  // After a lost response, nobody knows what to expect.
  const isKnown = shown && !shown.isStale && !(yield* select(bookingSelector))?.isStale;
  if (!isKnown || isSameCart(booking, shown, parts)) return booking;
  // Paid meanwhile, perhaps on another device. The payment finds that out, and takes nothing.
  if (isSettled(afterSaleGateway, booking, shown)) return shown;

  yield* showCurrent(afterSaleGateway, booking);
  const firm = (yield* select(savedBookingsByNumberSelector))[booking.bookingNumber];
  // This step has then started a new change, without the earlier steps.
  const isAlone = !!firm && isSameCart(booking, firm, parts);
  const hasEnded = !!shown.expiryTimestamp && (!booking.expiryTimestamp || isAlone);
  throw new RequestFailure(hasEnded ? FAILURES.CHANGE_EXPIRED : FAILURES.CART_CHANGED);
}
