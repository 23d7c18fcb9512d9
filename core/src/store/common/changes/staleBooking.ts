import { createAction, type ActionReducerMapBuilder } from '@reduxjs/toolkit';
import type { BookingRecord } from '#core/api/records';

export type StaleActions = ReturnType<typeof createStaleActions>;

export interface MaybeStale {
  data?: BookingRecord;
  /**
   * The number of the booking, once the response to a change was lost. The back end may still make
   * that change, however often the booking has been read since.
   */
  inDoubt?: string;
}

export const createStaleActions = (area: 'sale' | 'afterSale') => ({
  lostResponse: createAction<{ bookingNumber?: string }>(`${area}/booking/lostResponse`),
  caughtUp: createAction<BookingRecord>(`${area}/booking/caughtUp`),
  /** The booking as it is now, whoever has changed it. */
  foundCurrent: createAction<BookingRecord>(`${area}/booking/foundCurrent`),
});

/**
 * `isStale` is on the record itself, so any newer record from the back end clears it. `inDoubt` stays
 * until the booking is left.
 */
export function addStaleCases<State extends MaybeStale>(
  builder: ActionReducerMapBuilder<State>,
  { lostResponse, caughtUp, foundCurrent }: StaleActions,
) {
  builder.addCase(lostResponse, (state, { payload }) => {
    const { data } = state;
    if (!data || data.bookingNumber !== payload.bookingNumber) return;
    data.isStale = true;
    state.inDoubt = data.bookingNumber;
  });
  builder.addCase(foundCurrent, (state, { payload }) => {
    if (state.data?.bookingNumber === payload.bookingNumber) state.data = payload;
  });
  builder.addCase(caughtUp, (state, { payload }) => {
    const { isStale, bookingNumber } = state.data ?? {};
    if (isStale && bookingNumber === payload.bookingNumber) state.data = payload;
  });
}
