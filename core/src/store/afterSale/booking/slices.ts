import type { RootState } from '../../state';
import { afterSaleSelector } from '../slices';

export const bookingSlice = (state: RootState) => afterSaleSelector(state).booking;
