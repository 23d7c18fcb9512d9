/*
 * Gives the after-sale part of the state, on which narrower slice selectors build.
 */
import type { RootState } from '../state';

export const afterSaleSelector = (state: RootState) => state.afterSale;
