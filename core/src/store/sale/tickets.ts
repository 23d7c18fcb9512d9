import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../api';
import type { TicketsDetails } from '../../api/records';
import { asPayload, createActionWithCallback } from '../actions';
import {
  createTicketsResultAction,
  NO_BOOKING_NUMBER,
  ticketsSelectorsOf,
  withoutBookingNumber,
} from '../common/tickets';
import { RequestFailure } from '../failure';
import { loading, settled, type RequestState } from '../request';
import { dataOf } from '../responses';
import { sagaWithCallback } from '../saga';
import { settle } from '../settle';
import type { RootState } from '../state';
import { whileLoggedIn } from '../user/auth/crmToken';
import { logout } from '../user/auth/state';
import { createdBooking } from './booking/state';
import { askAsBuyer } from './ensureSaleToken';

export const fetchTickets = createActionWithCallback<TicketsDetails>()(
  'sale/tickets/fetch',
  asPayload<{ bookingNumber?: string; email?: string }>,
);
export const fetchedTickets = createTicketsResultAction('sale/tickets/fetched');

export const INITIAL_STATE: RequestState<TicketsDetails> = {};

export const ticketsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchTickets, loading);
  builder.addCase(fetchedTickets, (state, result) => settled(state, withoutBookingNumber(result)));
  // A failed fetch keeps the stored tickets, so those of the previous booking must be cleared
  // first.
  builder.addMatcher(isAnyOf(createdBooking, logout), () => INITIAL_STATE);
});

export const ticketsSlice = (state: RootState) => state.sale.tickets;

export function* watchSaleTickets() {
  yield takeLatest(fetchTickets.type, sagaWithCallback(loadTickets));
}

const loadTickets = ({ payload: { bookingNumber, email } }: ReturnType<typeof fetchTickets>) =>
  whileLoggedIn(
    settle(
      (...outcome) => fetchedTickets(bookingNumber, ...outcome),
      askForTickets(bookingNumber, email),
    ),
  );

function* askForTickets(bookingNumber?: string, email?: string) {
  if (!bookingNumber) throw new RequestFailure(NO_BOOKING_NUMBER);
  if (!email) throw new RequestFailure('Booking email is missing !');

  const response = yield* askAsBuyer((token, language) =>
    getApi().saleGetTickets(token, { bookingNumber, email }, language),
  );
  return dataOf(response);
}

export const tickets = { actions: { fetchTickets }, selectors: ticketsSelectorsOf(ticketsSlice) };
