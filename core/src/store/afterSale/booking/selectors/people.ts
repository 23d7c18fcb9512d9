import { getContactInfoFromBooking } from '#core/booking/contactForm';
import { holdsPoliceCard } from '#core/booking/discountCards';
import { passengerTypesToCount } from '#core/booking/passengers';
import { isPassengerMobilityDisabled } from '#core/booking/travelers';
import { somePassenger } from '#core/store/common/booking/selectors';
import { cardsTypesByCodeSelector } from '#core/store/referenceData/selectors';
import { createSelector } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { md5Hex } from '#core/utils/digests';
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
