import type { Action } from '@reduxjs/toolkit';
import type { BookingRecord } from '#core/api/records';
import type { ResultArgs } from '#core/store/actions';
import type { Operation } from '#core/store/ask';
import { bookingOf, type BookingFailure } from '#core/store/bookingResponse';
import { requireBooking } from '#core/store/common/changes/gateway';
import { voucherRefusalOf } from '#core/store/common/changes/vouchers';
import { call, select } from '#core/store/saga';
import { settle } from '#core/store/settle';
import type { RootState } from '#core/store/state';
import { askForBooking } from '../auth/workers';
import { afterSaleGateway } from './gateway';
import { sendAndFollowUp } from './lateChanges';
import { bookingNumberSelector, bookingStatusSelector } from './selectors/record';

export { noBookingFor } from '#core/store/common/changes/gateway';

export const notRetrievedFor = (action: string) =>
  `Booking must be retrieved before dispatching ${action} action`;

export const heldBooking = (failure: string) => requireBooking(afterSaleGateway, failure);

export function* askForRecord(operation: Operation<BookingRecord>) {
  return bookingOf(yield* askForBooking(operation));
}

/** Also reads the booking again when the response leaves open whether the change was made. */
export function* askForChange(operation: Operation<BookingRecord>) {
  return bookingOf(yield* call(sendAndFollowUp, operation));
}

/**
 * Dispatches the result of a booking request, then returns the new record or throws. A late
 * response never restores a booking that was cleared meanwhile.
 */
export function* changeBooking(
  result: (...outcome: ResultArgs<BookingRecord, BookingFailure>) => Action | undefined,
  work: Generator<unknown, BookingRecord>,
) {
  const asked = yield* select(bookingNumberSelector);
  const isAwaited = (state: RootState) =>
    bookingStatusSelector(state) && bookingNumberSelector(state) === asked;

  return yield* settle(result, work, {
    isAwaited,
    detailOf: voucherRefusalOf,
  });
}
