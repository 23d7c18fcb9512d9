import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { hash } from '../../../../utils/hash';
import { createSelector } from '../../../selectors';
import { contactEmailSelector } from './customer';
import { bookingExpiryTimestampSelector, bookingField, bookingNumberSelector } from './record';

export const sha256EncryptedBookingNumberSelector = createSelector(bookingNumberSelector, number =>
  number ? bytesToHex(sha256(utf8ToBytes(number))) : undefined,
);

export const sha256ContactEmailOfConfirmedBookingSelector = createSelector(
  contactEmailSelector,
  bookingExpiryTimestampSelector,
  (email, expiry) => (email && !expiry ? hash(email) : undefined),
);

const createdAtSelector = bookingField('createTimestamp');
const NO_KEY = new Uint8Array();

export const trackingCartIdSelector = createSelector(
  bookingNumberSelector,
  createdAtSelector,
  (number, createdAt = '') =>
    number ? `${number}|V|${bytesToHex(hmac(sha256, NO_KEY, utf8ToBytes(createdAt)))}` : undefined,
);
