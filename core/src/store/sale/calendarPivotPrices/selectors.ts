import type { RootState } from '../../state';
import { calendarPivotPricesSlice as slice } from './slices';

export const calendarPivotPricesStatusSelector = (state: RootState) => slice(state).status;
export const calendarPivotPricesErrorSelector = (state: RootState) => slice(state).error;
export const calendarPivotPricesDataSelector = (state: RootState) => slice(state).data;
