import type { RootState } from '../../state';
import { afterSaleSelector } from '../slices';

export const calendarPricesSlice = (state: RootState) => afterSaleSelector(state).calendarPrices;
