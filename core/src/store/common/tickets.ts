import { createAction, type Action } from '@reduxjs/toolkit';
import type { TicketsDetails } from '#core/api/records';
import { asResult, type Creator, type Result, type ResultArgs } from '#core/store/actions';
import { settled, type RequestState } from '#core/store/request';
import type { RootState } from '#core/store/state';

export const NO_BOOKING_NUMBER =
  'Booking number is missing, you need to create a booking before dispatching fetchTickets action';

/** Carries the booking number, since tickets are stored on the device under it. */
type TicketsResult =
  | { payload: { bookingNumber: string; data: TicketsDetails }; error: false }
  | { payload: { bookingNumber?: string; data: string }; error: true };

type Args = [bookingNumber: string | undefined, ...ResultArgs<TicketsDetails>];

export const createTicketsResultAction = (type: string) =>
  createAction(type, (...[bookingNumber, ...outcome]: Args) => {
    const { payload: data, error } = asResult(...outcome);
    return { payload: { bookingNumber, data }, error };
  }) as unknown as Creator<Args, Action & TicketsResult>;

export const takeTickets = (
  state: RequestState<TicketsDetails>,
  { payload, error }: TicketsResult,
) => settled(state, { payload: payload.data, error } as Result<TicketsDetails>);

/** The sale and the after-sale offer their tickets alike. */
export const ticketsSelectorsOf = (slice: (state: RootState) => RequestState<TicketsDetails>) => ({
  ticketsStatusSelector: (state: RootState) => slice(state).status,
  ticketsErrorSelector: (state: RootState) => slice(state).error,
  ticketsDataSelector: (state: RootState) => slice(state).data,
  outboundTicketsSelector: (state: RootState) => slice(state).data?.outbound?.segments,
  inboundTicketsSelector: (state: RootState) => slice(state).data?.inbound?.segments,
});
