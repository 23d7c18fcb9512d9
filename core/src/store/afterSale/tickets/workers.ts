import { put, takeLatest } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { dataOf } from '../../putResult';
import { messageOf, sagaWithCallback, select } from '../../saga';
import { NO_BOOKING_NUMBER } from '../../ticketsResult';
import { askForBooking } from '../auth/askForBooking';
import { bookingNumberSelector } from '../booking/selectors';
import { fetchedTickets, fetchTickets } from './actions';

export function* watchAfterSaleTickets() {
  yield takeLatest(fetchTickets.type, sagaWithCallback(loadTickets));
}

function* loadTickets() {
  const bookingNumber = yield* select(bookingNumberSelector);
  try {
    if (!bookingNumber) throw new Error(NO_BOOKING_NUMBER);

    const answer = yield* askForBooking((token, language) =>
      getApi().afterSaleGetTickets(token, bookingNumber, language),
    );
    const tickets = dataOf(answer);
    yield put(fetchedTickets(bookingNumber, tickets));
    return tickets;
  } catch (failure) {
    yield put(fetchedTickets(bookingNumber, undefined, messageOf(failure)));
    throw failure;
  }
}
