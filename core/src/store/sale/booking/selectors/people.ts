import { getContactInfoFromBooking } from '../../../../booking/contactForm';
import { passengerTypesToCount } from '../../../../booking/passengers';
import { somePassenger } from '../../../common/booking/selectors';
import { cardsTypesByCodeSelector } from '../../../referenceData/selectors';
import { customerSelector } from '../../../savedInputs';
import { createSelector } from '../../../selectors';
import { userDataSelector } from '../../../user/account/selectors';
import { bookingNumberSelector, bookingSelector, common, reader } from './record';

export const passengersCountSelector = createSelector(
  common.bookingPassengersSelector,
  passengerTypesToCount,
);

export const hasWheelchairPassenger = somePassenger(
  reader,
  ({ disabilityType }) => disabilityType === 'WH',
);

export const contactFormSelector = createSelector(
  bookingSelector,
  cardsTypesByCodeSelector,
  customerSelector,
  userDataSelector,
  (booking, ...known) => booking && getContactInfoFromBooking(booking, ...known),
);

export const bookingConfirmationInfos = createSelector(
  bookingNumberSelector,
  reader.contactEmailSelector,
  reader.shareMessageSelector,
  (bookingNumber, contactEmail, shareMessage) => ({ bookingNumber, contactEmail, shareMessage }),
);
