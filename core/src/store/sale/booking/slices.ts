import type { RootState } from '../../state';

export const bookingSlice = (state: RootState) => state.sale.booking;
