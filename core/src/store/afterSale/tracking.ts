import { createReducer } from '@reduxjs/toolkit';
import { createSelector } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { keylessHmacHex } from '#core/utils/digests';
import { now } from '#core/utils/time/clock';
import { bookingNumberSelector } from './booking/selectors/record';
import { revertedAfterSale } from './booking/state';
import { applyTicketPath } from './navigation/state';

interface TrackingState {
  /** When the change under way was started, in milliseconds. */
  cartCreationTimestamp?: number;
}

const INITIAL_STATE: TrackingState = {};

export const trackingReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(applyTicketPath, state => {
    state.cartCreationTimestamp ??= now().getTime();
  });
  builder.addCase(revertedAfterSale, () => INITIAL_STATE);
});

const trackingSlice = (state: RootState) => state.afterSale.tracking;

const trackingCartIdSelector = createSelector(
  bookingNumberSelector,
  trackingSlice,
  (number, { cartCreationTimestamp: createdAt }) =>
    number && createdAt ? `${number}|af|${keylessHmacHex(`${createdAt}`)}` : undefined,
);

export const tracking = { selectors: { trackingCartIdSelector } };
