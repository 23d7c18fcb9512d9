import { createReducer } from '@reduxjs/toolkit';
import type { PivotPrice } from '../../../api/records';
import { loading, settled, type RequestState } from '../../request';
import { fetchCalendarPivotPrices, fetchedCalendarPivotPrices } from './actions';

export const INITIAL_STATE: RequestState<PivotPrice[]> = {};

export const calendarPivotPricesReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchCalendarPivotPrices, loading);
  builder.addCase(fetchedCalendarPivotPrices, settled);
});
