import { createReducer } from '@reduxjs/toolkit';
import {
  initializeBookingOptions,
  resetBookingOptions,
  type InitialBookingOptions,
} from './actions';

export const INITIAL_STATE: InitialBookingOptions = {};

export const initialBookingOptionsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(initializeBookingOptions, (_, { payload, error }) =>
    error ? INITIAL_STATE : { outbound: payload?.outbound, inbound: payload?.inbound },
  );
  builder.addCase(resetBookingOptions, () => INITIAL_STATE);
});
