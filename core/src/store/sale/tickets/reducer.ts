import { createReducer } from '@reduxjs/toolkit';
import type { TicketsDetails } from '../../../api/records';
import { loading, settled, type RequestState } from '../../request';
import { withoutBookingNumber } from '../../ticketsResult';
import { fetchedTickets, fetchTickets } from './actions';

export const INITIAL_STATE: RequestState<TicketsDetails> = {};

export const ticketsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchTickets, loading);
  builder.addCase(fetchedTickets, (state, result) => settled(state, withoutBookingNumber(result)));
});
