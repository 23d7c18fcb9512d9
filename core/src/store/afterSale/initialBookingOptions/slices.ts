import type { RootState } from '../../state';
import { afterSaleSelector } from '../slices';

export const initialBookingOptionsSlice = (state: RootState) =>
  afterSaleSelector(state).initialBookingOptions;
