import { put } from 'redux-saga/effects';
import { messageOf } from '../../failure';
import { select } from '../../saga';
import { dropTickets } from '../../savedBookings/actions';
import { bookingNumberSelector } from '../booking/selectors/record';

const LOST_ANSWERS = ['NETWORK_ERROR', 'TIMEOUT_ERROR'];

/** For a payment or a confirmation. Unanswered, it may have made the tickets on the device void. */
export function* droppingTicketsIfLost<Result>(work: Generator<unknown, Result>) {
  const bookingNumber = yield* select(bookingNumberSelector);
  try {
    return yield* work;
  } catch (failure) {
    if (bookingNumber && LOST_ANSWERS.includes(messageOf(failure)))
      yield put(dropTickets(bookingNumber));
    throw failure;
  }
}
