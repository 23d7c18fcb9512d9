import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { TicketsDetails } from '#core/api/records';
import { asPayload, createActionWithCallback } from '#core/store/actions';
import {
  createTicketsResultAction,
  NO_BOOKING_NUMBER,
  takeTickets,
  ticketsSelectorsOf,
} from '#core/store/common/tickets';
import { RequestFailure } from '#core/store/failure';
import { loading, type RequestState } from '#core/store/request';
import { dataOf } from '#core/store/responses';
import { sagaWithCallback } from '#core/store/saga';
import { settle } from '#core/store/settle';
import type { RootState } from '#core/store/state';
import { whileLoggedIn } from '#core/store/user/auth/crmToken';
import { logout } from '#core/store/user/auth/state';
import { createdBooking } from './booking/state';
import { askAsBuyer } from './ensureSaleToken';

export const fetchTickets = createActionWithCallback<TicketsDetails>()(
  'sale/tickets/fetch',
  asPayload<{ bookingNumber?: string; email?: string }>,
);
export const fetchedTickets = createTicketsResultAction('sale/tickets/fetched');

const INITIAL_STATE: RequestState<TicketsDetails> = {};

export const ticketsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchTickets, loading);
  builder.addCase(fetchedTickets, takeTickets);
  // A failed fetch keeps the stored tickets, so those of the previous booking must be cleared
  // first.
  builder.addMatcher(isAnyOf(createdBooking, logout), () => INITIAL_STATE);
});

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

const ticketsSlice = (state: RootState) => state.sale.tickets;

export const tickets = { actions: { fetchTickets }, selectors: ticketsSelectorsOf(ticketsSlice) };
