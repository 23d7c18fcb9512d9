import type { TicketsDetails } from '../api/records';
import type { RequestState } from './request';
import type { RootState } from './state';

/** The sale and the after-sale offer their tickets alike, so that one hook can read either. */
export const ticketsSelectorsOf = (slice: (state: RootState) => RequestState<TicketsDetails>) => ({
  ticketsStatusSelector: (state: RootState) => slice(state).status,
  ticketsErrorSelector: (state: RootState) => slice(state).error,
  ticketsDataSelector: (state: RootState) => slice(state).data,
  outboundTicketsSelector: (state: RootState) => slice(state).data?.outbound?.segments,
  inboundTicketsSelector: (state: RootState) => slice(state).data?.inbound?.segments,
});
