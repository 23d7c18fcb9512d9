import { getContactInfoFromBooking } from '../../../../booking/contactForm';
import { holdsPoliceCard } from '../../../../booking/discountCards';
import { passengerTypesToCount } from '../../../../booking/passengers';
import { isPassengerMobilityDisabled } from '../../../../booking/travelers';
import { md5Hex } from '../../../../utils/digests';
import { cardsTypesByCodeSelector } from '../../../referenceData/selectors';
import { createSelector } from '../../../selectors';
import { somePassenger } from '../../../common/booking/selectors';
import type { RootState } from '../../../state';
import { bookingSelector, common, reader } from './record';

export const bookingPassengersCountSelector = createSelector(
  common.bookingPassengersSelector,
  passengerTypesToCount,
);

export const childrenCountSelector = (state: RootState) =>
  bookingSelector(state) && bookingPassengersCountSelector(state).children;

export const hasWheelchairPassenger = somePassenger(reader, isPassengerMobilityDisabled);
export const hasPolicePassengerSelector = somePassenger(reader, holdsPoliceCard);

export const contactFormSelector = createSelector(
  bookingSelector,
  cardsTypesByCodeSelector,
  (booking, cardTypes) => booking && getContactInfoFromBooking(booking, cardTypes),
);
export const bookingContactFormSelector = contactFormSelector;

export const encryptedContactEmailSelector = createSelector(reader.contactEmailSelector, email =>
  email ? md5Hex(email) : undefined,
);
