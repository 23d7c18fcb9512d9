import type { BookingRecord, OperationalError, Token } from '../../../api/records';
import type { ApiResponse } from '../../../api/response';
import { bookingOf } from '../../bookingAnswer';
import { RequestFailure } from '../../failure';
import { select } from '../../saga';
import { settle } from '../../settle';
import type { RootState } from '../../state';
import { askAsBuyer } from '../ensureSaleToken';
import { updatedBooking } from './actions';
import { bookingNumberSelector, bookingSelector } from './selectors/record';

export const noBookingFor = (action: string) =>
  `Booking must be created before dispatching ${action} action`;

export function* heldBooking(failure: string) {
  const booking = yield* select(bookingSelector);
  if (!booking?.bookingNumber) throw new RequestFailure(failure);
  return booking;
}

export function* askForBooking(
  operation: (token: Token, language?: string) => Promise<ApiResponse<BookingRecord>>,
) {
  return bookingOf(yield* askAsBuyer(operation));
}

/** Reaches the slice whole, for the cart to show the back end's own words. */
export class RefusedVoucher extends RequestFailure {
  constructor(readonly record: OperationalError) {
    super(record.message);
  }
}

const voucherRefusalOf = (failure: unknown) =>
  failure instanceof RefusedVoucher ? failure.record : undefined;

type Work = Generator<unknown, BookingRecord>;

/**
 * Tells the slice how a request about its booking ended, then gives the new record or throws. A
 * late answer never brings back a booking that has been given up meanwhile.
 */
export function* recordBooking(work: Work, result: typeof updatedBooking) {
  const asked = yield* select(bookingNumberSelector);
  const isAwaited = (state: RootState) => bookingNumberSelector(state) === asked;

  const booking = yield* settle(result, work, { isAwaited, detailOf: voucherRefusalOf });
  return { booking, isHeld: yield* select(isAwaited) };
}

/** Fails when the booking has gone meanwhile: a success would lead on to a screen without one. */
export function* changeBooking(change: Work, result = updatedBooking) {
  const { isHeld } = yield* recordBooking(change, result);
  if (!isHeld) throw new RequestFailure('Booking has been given up meanwhile');
}
