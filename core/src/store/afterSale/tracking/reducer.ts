import { createReducer } from '@reduxjs/toolkit';
import { now } from '../../../utils/time/clock';
import { revertedAfterSale } from '../booking/actions';
import { applyTicketPath } from '../navigation/actions';

export interface TrackingState {
  /** When the change under way was started, in milliseconds. */
  cartCreationTimestamp?: number;
}

export const INITIAL_STATE: TrackingState = {};

export const trackingReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(applyTicketPath, state => {
    state.cartCreationTimestamp ??= now().getTime();
  });
  builder.addCase(revertedAfterSale, () => INITIAL_STATE);
});
