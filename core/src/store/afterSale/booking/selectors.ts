import type { RootState } from '../../state';
import { bookingSlice } from './slices';

export const bookingSelector = (state: RootState) => bookingSlice(state).data;
export const bookingStatusSelector = (state: RootState) => bookingSlice(state).status;
export const bookingErrorSelector = (state: RootState) => bookingSlice(state).error;

export const bookingNumberSelector = (state: RootState) => bookingSelector(state)?.bookingNumber;
export const bookingHasOutboundSelector = (state: RootState) => !!bookingSelector(state)?.outbound;
export const bookingHasInboundSelector = (state: RootState) => !!bookingSelector(state)?.inbound;
export const bookingPassengersSelector = (state: RootState) => bookingSelector(state)?.passengers;

export const customerBirthYearSelector = (state: RootState) =>
  bookingSelector(state)?.customer?.birthDate?.slice(0, 4) || null;
