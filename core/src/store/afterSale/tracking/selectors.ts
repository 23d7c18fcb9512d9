import { keylessHmacHex } from '../../../utils/digests';
import { createSelector } from '../../selectors';
import { bookingNumberSelector } from '../booking/selectors/record';
import { trackingSlice } from './slices';

export const trackingCartIdSelector = createSelector(
  bookingNumberSelector,
  trackingSlice,
  (number, { cartCreationTimestamp: createdAt }) =>
    number && createdAt ? `${number}|af|${keylessHmacHex(`${createdAt}`)}` : undefined,
);
