import { put } from 'redux-saga/effects';
import { select } from '../../saga';
import { submittedChange } from '../../savedBookings/actions';
import { bookingNumberSelector } from '../booking/selectors/record';

/**
 * For a payment or a confirmation, which makes the tickets on the device void if it succeeds. Its
 * response may be lost, or the app closed at the bank's page. The tickets may then still be valid,
 * so they stay on the device, with a warning until they are loaded again.
 */
export function* doubtingTickets<Result>(work: Generator<unknown, Result>) {
  const bookingNumber = yield* select(bookingNumberSelector);
  if (bookingNumber) yield put(submittedChange(bookingNumber));
  return yield* work;
}
