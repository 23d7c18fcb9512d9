import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { CustomerBookings } from '../../../api/records';
import { restarted, settled, type RequestState } from '../../request';
import { isLogoutStep } from '../auth/actions';
import { fetchBookings, fetchedBookings, importBooking, type BookingsFailure } from './actions';

export const INITIAL_STATE: RequestState<CustomerBookings, BookingsFailure> = {};

export const bookingsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchedBookings, (state, result) => settled(state, result));
  builder.addMatcher(isLogoutStep, () => INITIAL_STATE);
  builder.addMatcher(isAnyOf(fetchBookings, importBooking), restarted);
});
