/*
 * Gives the running information's part of the after-sale state.
 */
import type { RootState } from '../../state';
import { afterSaleSelector } from '../slices';

export const serviceInfoSlice = (state: RootState) => afterSaleSelector(state).serviceInfo;
