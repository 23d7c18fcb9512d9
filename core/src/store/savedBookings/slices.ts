import type { RootState } from '../state';

export const savedBookingsSlice = (state: RootState) => state.savedBookings;
