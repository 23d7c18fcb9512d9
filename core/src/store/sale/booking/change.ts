import { put } from 'redux-saga/effects';
import type { BookingRecord, OperationalError, Token } from '../../../api/records';
import type { ApiResponse } from '../../../api/response';
import { bookingOf } from '../../bookingAnswer';
import { messageOf, select } from '../../saga';
import { askAsBuyer } from '../ensureSaleToken';
import { updatedBooking } from './actions';
import { bookingNumberSelector, bookingSelector } from './selectors/record';

export const noBookingFor = (action: string) =>
  `Booking must be created before dispatching ${action} action`;

export function* heldBooking(failure: string) {
  const booking = yield* select(bookingSelector);
  if (!booking?.bookingNumber) throw new Error(failure);
  return booking;
}

export function* askForBooking(
  operation: (token: Token, language?: string) => Promise<ApiResponse<BookingRecord>>,
) {
  return bookingOf(yield* askAsBuyer(operation));
}

/** Reaches the slice whole, for the cart to show the back end's own words. */
export class RefusedVoucher extends Error {
  constructor(readonly record: OperationalError) {
    super(record.message);
  }
}

type Work = Generator<unknown, BookingRecord>;

/**
 * Tells the slice how a request about its booking ended, then gives the new record or throws. A
 * late answer never brings back a booking that has been given up meanwhile.
 */
export function* recordBooking(work: Work, result: typeof updatedBooking) {
  const asked = yield* select(bookingNumberSelector);
  function* report(action: ReturnType<typeof result>) {
    const isHeld = (yield* select(bookingNumberSelector)) === asked;
    if (isHeld) yield put(action);
    return isHeld;
  }

  try {
    const booking = yield* work;
    return { booking, isHeld: yield* report(result(booking)) };
  } catch (failure) {
    yield* report(
      result(undefined, failure instanceof RefusedVoucher ? failure.record : messageOf(failure)),
    );
    throw failure;
  }
}

/** Fails when the booking has gone meanwhile: a success would lead on to a screen without one. */
export function* changeBooking(change: Work, result = updatedBooking) {
  const { isHeld } = yield* recordBooking(change, result);
  if (!isHeld) throw new Error('Booking has been given up meanwhile');
}
