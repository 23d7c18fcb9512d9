import { keylessHmacHex } from '../../../../utils/digests';
import { hash } from '../../../../utils/hash';
import { createSelector } from '../../../selectors';
import { bookingNumberSelector, common, reader } from './record';

export const sha256ContactEmailOfConfirmedBookingSelector = createSelector(
  reader.contactEmailSelector,
  common.bookingExpiryTimestampSelector,
  (email, expiry) => (email && !expiry ? hash(email) : undefined),
);

export const trackingCartIdSelector = createSelector(
  bookingNumberSelector,
  reader.bookingField('createTimestamp'),
  (number, createdAt = '') => (number ? `${number}|V|${keylessHmacHex(createdAt)}` : undefined),
);
