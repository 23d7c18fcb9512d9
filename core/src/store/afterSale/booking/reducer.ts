import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { BookingRecord } from '../../../api/records';
import { loading, settled, type RequestState } from '../../request';
import { loggedOut } from '../../user/auth/actions';
import { fetchBooking, fetchedBooking, resetAfterSaleBooking } from './actions';

export const INITIAL_STATE: RequestState<BookingRecord> = {};

export const bookingReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchBooking, loading);
  builder.addCase(fetchedBooking, settled);
  builder.addMatcher(isAnyOf(resetAfterSaleBooking, loggedOut), () => INITIAL_STATE);
});
