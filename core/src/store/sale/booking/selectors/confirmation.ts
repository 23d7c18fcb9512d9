import { getBookingShareMessage } from '../../../../booking/shareMessage';
import { ttSelector } from '../../../locale/selectors';
import { createSelector } from '../../../selectors';
import { contactEmailSelector } from './customer';
import { bookingNumberSelector, bookingSelector } from './record';

export const shareMessageSelector = createSelector(
  bookingSelector,
  ttSelector,
  getBookingShareMessage,
);

export const bookingConfirmationInfos = createSelector(
  bookingNumberSelector,
  contactEmailSelector,
  shareMessageSelector,
  (bookingNumber, contactEmail, shareMessage) => ({ bookingNumber, contactEmail, shareMessage }),
);
