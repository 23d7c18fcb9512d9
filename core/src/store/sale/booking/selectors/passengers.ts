import type { Passenger } from '../../../../api/records';
import {
  getPassengersCard,
  holdsMilitaryCard,
  largeFamilyCardOf,
} from '../../../../booking/discountCards';
import { getPassengersName } from '../../../../booking/passengerInfo';
import { passengerTypesToCount } from '../../../../booking/passengers';
import { createSelector } from '../../../selectors';
import type { RootState } from '../../../state';
import { bookingField } from './record';

export const bookingPassengersSelector = bookingField('passengers');
export const animalsCountSelector = bookingField('nbAnimal');
export const bookingBabyCountSelector = bookingField('nbBabies');

export const travellersCountSelector = (state: RootState) =>
  bookingPassengersSelector(state)?.length;

export const passengersCountSelector = createSelector(
  bookingPassengersSelector,
  passengerTypesToCount,
);
export const passengersNameSelector = createSelector(bookingPassengersSelector, getPassengersName);
export const passengersCardSelector = createSelector(bookingPassengersSelector, getPassengersCard);

const somePassenger = (fits: (passenger: Passenger) => boolean) =>
  createSelector(bookingPassengersSelector, passengers => !!passengers?.some(fits));

export const hasWheelchairPassenger = somePassenger(
  ({ disabilityType }) => disabilityType === 'WH',
);
export const hasMilitaryPassengerSelector = somePassenger(holdsMilitaryCard);
export const hasLargeFamilyDiscountCardSelector = somePassenger(
  passenger => !!largeFamilyCardOf(passenger),
);
