import type { Action } from '@reduxjs/toolkit';
import type { BookingRecord, Token } from '../../../api/records';
import type { ApiResponse } from '../../../api/response';
import type { ResultArgs } from '../../actions';
import { bookingOf } from '../../bookingAnswer';
import { RequestFailure } from '../../failure';
import { select } from '../../saga';
import type { BookingFailure } from '../../sale/booking/actions';
import { RefusedVoucher } from '../../sale/booking/change';
import { settle } from '../../settle';
import type { RootState } from '../../state';
import { askForBooking } from '../auth/askForBooking';
import { bookingNumberSelector, bookingSelector, bookingStatusSelector } from './selectors/record';

export const notCreatedFor = (action: string) =>
  `Booking must be created before dispatching ${action} action`;

export const notRetrievedFor = (action: string) =>
  `Booking must be retrieved before dispatching ${action} action`;

export function* openBooking(failure: string) {
  const booking = yield* select(bookingSelector);
  if (!booking?.bookingNumber) throw new RequestFailure(failure);
  return booking;
}

export function* askForRecord(
  operation: (token: Token, language?: string) => Promise<ApiResponse<BookingRecord>>,
) {
  return bookingOf(yield* askForBooking(operation));
}

/**
 * Tells the slice how a request about its booking ended, then gives the new record or throws. A
 * late answer never brings back a booking that has been cleared meanwhile.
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
    detailOf: failure => (failure instanceof RefusedVoucher ? failure.record : undefined),
  });
}
