import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { TicketsDetails } from '../../../api/records';
import { loading, settled, type RequestState } from '../../request';
import { withoutBookingNumber } from '../../ticketsResult';
import { loggedOut } from '../../user/auth/actions';
import { createdBooking } from '../booking/actions';
import { fetchedTickets, fetchTickets } from './actions';

export const INITIAL_STATE: RequestState<TicketsDetails> = {};

export const ticketsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchTickets, loading);
  builder.addCase(fetchedTickets, (state, result) => settled(state, withoutBookingNumber(result)));
  // A failed fetch keeps the stored tickets, so those of the previous booking must be cleared
  // first.
  builder.addMatcher(isAnyOf(createdBooking, loggedOut), () => INITIAL_STATE);
});
