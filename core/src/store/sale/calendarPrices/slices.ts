import type { RootState } from '../../state';

export const calendarPricesSlice = (state: RootState) => state.sale.calendarPrices;
