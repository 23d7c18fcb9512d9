import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { dataOf } from '../../responses';
import { RequestFailure } from '../../failure';
import { sagaWithCallback } from '../../saga';
import { settle } from '../../settle';
import { askAsBuyer } from '../ensureSaleToken';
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
  if (!bookingNumber) throw new RequestFailure(NO_BOOKING_NUMBER);
  if (!email) throw new RequestFailure('Booking email is missing !');

  const response = yield* askAsBuyer((token, language) =>
    getApi().saleGetTickets(token, { bookingNumber, email }, language),
  );
  return dataOf(response);
}
