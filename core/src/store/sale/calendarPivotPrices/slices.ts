import type { RootState } from '../../state';

export const calendarPivotPricesSlice = (state: RootState) => state.sale.calendarPivotPrices;
