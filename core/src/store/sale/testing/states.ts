import type { Action } from '@reduxjs/toolkit';
import type { BookingRecord } from '#core/api/records';
import { aBooking } from '#core/booking/testing/records';
import { rootReducer } from '#core/store/rootReducer';
import { createdBooking } from '../booking/state';

/** The state that these actions leave, with no worker running. */
export const stateAfter = (...actions: Action[]) =>
  actions.reduce(
    (state, action) => rootReducer(state, action),
    rootReducer(undefined, { type: 'start' }),
  );

export const withBooking = (change: Partial<BookingRecord> = {}, ...then: Action[]) =>
  stateAfter(createdBooking(aBooking(change)), ...then);
