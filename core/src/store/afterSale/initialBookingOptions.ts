import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Direction, Option } from '#core/api/records';
import { addedOptions, withTotal } from '#core/booking/bookedOptions';
import { byDirection } from '#core/booking/directions';
import { createResultAction } from '#core/store/actions';
import { createSelector } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { common } from './booking/selectors/record';

type InitialBookingOptions = Partial<Record<Direction, Option[]>>;

export const initializeBookingOptions = createResultAction<InitialBookingOptions | undefined>(
  'afterSale/intial-booking-options/intialize',
);
export const resetBookingOptions = createAction('afterSale/intial-booking-options/reset');

const INITIAL_STATE: InitialBookingOptions = {};

export const initialBookingOptionsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(initializeBookingOptions, (_, { payload, error }) =>
    error ? INITIAL_STATE : { outbound: payload?.outbound, inbound: payload?.inbound },
  );
  builder.addCase(resetBookingOptions, () => INITIAL_STATE);
});

const initialBookingOptionsSlice = (state: RootState) => state.afterSale.initialBookingOptions;

const initialBookingOptionsSelector = initialBookingOptionsSlice;

/** The options added since the booking page was last shown. */
const addedBookingOptionsSelector = createSelector(
  common.bookingOptionsSelector,
  initialBookingOptionsSlice,
  (current, initial) =>
    withTotal(byDirection(direction => addedOptions(current[direction], initial[direction]))),
);

export const initialBookingOptions = {
  actions: { initializeBookingOptions, resetBookingOptions },
  selectors: { initialBookingOptionsSelector, addedBookingOptionsSelector },
};
