import type { RootState } from '../../state';
import { ticketsSlice } from './slices';

export const ticketsStatusSelector = (state: RootState) => ticketsSlice(state).status;
export const ticketsErrorSelector = (state: RootState) => ticketsSlice(state).error;
export const ticketsDataSelector = (state: RootState) => ticketsSlice(state).data;

export const outboundTicketsSelector = (state: RootState) =>
  ticketsDataSelector(state)?.outbound?.segments;
export const inboundTicketsSelector = (state: RootState) =>
  ticketsDataSelector(state)?.inbound?.segments;
