import { createAction, type ActionReducerMapBuilder } from '@reduxjs/toolkit';
import type { BookingRecord } from '#core/api/records';

export type StaleActions = ReturnType<typeof createStaleActions>;

export const createStaleActions = (area: 'sale' | 'afterSale') => ({
  lostResponse: createAction<{ bookingNumber?: string }>(`${area}/booking/lostResponse`),
  caughtUp: createAction<BookingRecord>(`${area}/booking/caughtUp`),
});

/** The flag is on the record itself, so any newer record from the back end clears it. */
export function addStaleCases<State extends { data?: BookingRecord }>(
  builder: ActionReducerMapBuilder<State>,
  { lostResponse, caughtUp }: StaleActions,
) {
  builder.addCase(lostResponse, ({ data }, { payload }) => {
    if (data && data.bookingNumber === payload.bookingNumber) data.isStale = true;
  });
  builder.addCase(caughtUp, (state, { payload }) => {
    const { isStale, bookingNumber } = state.data ?? {};
    if (isStale && bookingNumber === payload.bookingNumber) state.data = payload;
  });
}
