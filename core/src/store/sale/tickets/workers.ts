import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { dataOf } from '../../putResult';
import { sagaWithCallback } from '../../saga';
import { askAsBuyer } from '../ensureSaleToken';
import { settle } from '../settle';
import { NO_BOOKING_NUMBER } from '../../ticketsResult';
import { fetchedTickets, fetchTickets } from './actions';

export function* watchSaleTickets() {
  yield takeLatest(fetchTickets.type, sagaWithCallback(loadTickets));
}

const loadTickets = ({ payload: { bookingNumber, email } }: ReturnType<typeof fetchTickets>) =>
  settle(
    (...outcome) => fetchedTickets(bookingNumber, ...outcome),
    askForTickets(bookingNumber, email),
  );

function* askForTickets(bookingNumber?: string, email?: string) {
  if (!bookingNumber) throw new Error(NO_BOOKING_NUMBER);
  if (!email) throw new Error('Booking email is missing !');

  const answer = yield* askAsBuyer((token, language) =>
    getApi().saleGetTickets(token, { bookingNumber, email }, language),
  );
  return dataOf(answer);
}
