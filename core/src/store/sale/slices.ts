import type { RootState } from '../state';

export const saleSelector = (state: RootState) => state.sale;
