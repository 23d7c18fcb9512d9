import { createAction, createReducer } from '@reduxjs/toolkit';
import { put, takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { TicketsDetails } from '#core/api/records';
import { createActionWithCallback } from '#core/store/actions';
import {
  createTicketsResultAction,
  NO_BOOKING_NUMBER,
  takeTickets,
  ticketsSelectorsOf,
} from '#core/store/common/tickets';
import { fateOfFailure, RequestFailure } from '#core/store/failure';
import { loading, type RequestState } from '#core/store/request';
import { dataOf } from '#core/store/responses';
import { select } from '#core/store/saga';
import { refreshBookings, refusedChange, submittedChange } from '#core/store/savedBookings/actions';
import { areInDoubt } from '#core/store/savedBookings/copies';
import { savedTicketsByNumberSelector } from '#core/store/savedBookings/selectors';
import { settle } from '#core/store/settle';
import type { RootState } from '#core/store/state';
import { askWithBookingToken } from './auth/workers';
import { bookingNumberSelector } from './booking/selectors/record';
import { forOpenBooking } from './dropping';

export const fetchTickets = createActionWithCallback<TicketsDetails>()('afterSale/tickets/fetch');
export const fetchedTickets = createTicketsResultAction('afterSale/tickets/fetched');
export const resetTickets = createAction('afterSale/tickets/reset');

const INITIAL_STATE: RequestState<TicketsDetails> = {};

export const ticketsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchTickets, loading);
  builder.addCase(fetchedTickets, takeTickets);
  builder.addCase(resetTickets, () => INITIAL_STATE);
});

export function* watchAfterSaleTickets() {
  yield takeLatest(fetchTickets.type, forOpenBooking(loadTickets));
}

function* loadTickets() {
  const bookingNumber = yield* select(bookingNumberSelector);
  return yield* settle(
    (...outcome) => fetchedTickets(bookingNumber, ...outcome),
    askForTickets(bookingNumber),
  );
}

function* askForTickets(bookingNumber?: string) {
  if (!bookingNumber) throw new RequestFailure(NO_BOOKING_NUMBER);

  const response = yield* askWithBookingToken((token, language) =>
    getApi().afterSaleGetTickets(token, bookingNumber, language),
  );
  return dataOf(response);
}

/**
 * For a payment, a confirmation or a cancellation, which makes the tickets on the device void if it
 * succeeds. Its response may be lost, or the app closed at the bank's page. The tickets may then
 * still be valid, so they stay on the device, with a warning until a refresh has loaded them again.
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
    if (!fateOfFailure(failure).mayBeDone) yield put(refusedChange(bookingNumber));
    throw failure;
  } finally {
    yield put(refreshBookings());
  }
}

const ticketsSlice = (state: RootState) => state.afterSale.tickets;

export const tickets = {
  actions: { fetchTickets, resetTickets },
  selectors: ticketsSelectorsOf(ticketsSlice),
};
