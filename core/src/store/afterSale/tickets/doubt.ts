import { put } from 'redux-saga/effects';
import { messageOf } from '../../failure';
import { select } from '../../saga';
import { refusedChange, submittedChange } from '../../savedBookings/actions';
import { areInDoubt } from '../../savedBookings/copies';
import { savedTicketsByNumberSelector } from '../../savedBookings/selectors';
import { bookingNumberSelector } from '../booking/selectors/record';

/** Refused by the bank or by the back end, or never sent. */
const NOT_APPLIED = /REFUSED|CLIENT_ERROR|CANCEL_ERROR/;

/**
 * For a payment, a confirmation or a cancellation, which makes the tickets on the device void if it
 * succeeds. Its response may be lost, or the app closed at the bank's page. The tickets may then
 * still be valid, so they stay on the device, with a warning until they are loaded again.
 */
export function* doubtingTickets<Result>(work: Generator<unknown, Result>) {
  const bookingNumber = yield* select(bookingNumberSelector);
  // A refusal of this attempt would say nothing about the earlier one.
  if (!bookingNumber || areInDoubt((yield* select(savedTicketsByNumberSelector))[bookingNumber]))
    return yield* work;

  yield put(submittedChange(bookingNumber));
  try {
    return yield* work;
  } catch (failure) {
    if (NOT_APPLIED.test(messageOf(failure))) yield put(refusedChange(bookingNumber));
    throw failure;
  }
}
