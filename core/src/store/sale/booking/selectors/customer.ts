import { getContactInfoFromBooking } from '../../../../booking/contactForm';
import { cardsTypesByCodeSelector } from '../../../referenceData/selectors';
import { customerSelector } from '../../../savedInputs/selectors';
import { createSelector } from '../../../selectors';
import type { RootState } from '../../../state';
import { userDataSelector } from '../../../user/account/selectors';
import { bookingField, bookingSelector } from './record';

export const bookingCustomerSelector = bookingField('customer');

export const contactEmailSelector = (state: RootState) => bookingCustomerSelector(state)?.email;

export const customerBirthdateSelector = (state: RootState) =>
  bookingCustomerSelector(state)?.birthDate;

export const customerBirthYearSelector = (state: RootState) =>
  customerBirthdateSelector(state)?.slice(0, 4) || null;

export const contactFormSelector = createSelector(
  bookingSelector,
  cardsTypesByCodeSelector,
  customerSelector,
  userDataSelector,
  (booking, ...known) => booking && getContactInfoFromBooking(booking, ...known),
);
