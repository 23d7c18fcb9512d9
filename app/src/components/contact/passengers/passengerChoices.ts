import type { APITypes } from '@zenta/core';
import {
  asCustomerRow,
  type Customer,
  fullName,
  type Named,
  type PassengerRow,
  type Profile,
} from '../contactValues';

/** Its `dateOfBirth` is written "DD/MM/YYYY". */
export type Favourite = Named &
  Partial<Pick<APITypes.FavouritePassenger, 'gender' | 'externalReferences'>> & {
    dateOfBirth: string;
  };

export type BookedPassenger = Named & Pick<PassengerRow, 'type'>;

/** "Me" holds no names: it would change at each keystroke in the buyer's block, and all rows with it. */
export type PassengerOption =
  | { type: 'Me' | 'New'; id: string }
  | { type: 'Favourite'; id: string; favourite: Favourite };

const ME: PassengerOption = { type: 'Me', id: 'passenger_1' };
const NEW: PassengerOption = { type: 'New', id: 'New' };

/** The customer, among the adults, and the account's favourite passengers. */
export function knownPeople(profile: Profile, favourites: readonly Favourite[]): PassengerOption[] {
  const me = profile === 'adults' ? [ME] : [];
  return [
    ...me,
    ...favourites.map((favourite, index): PassengerOption => ({
      type: 'Favourite',
      id: `passenger_${me.length + index + 1}`,
      favourite,
    })),
  ];
}

/** Nobody can fill two rows. */
export const optionsOfRow = (
  people: readonly PassengerOption[],
  chosenIds: readonly (string | undefined)[],
  row: number,
) => [...people.filter(({ id }) => chosenIds[row] === id || !chosenIds.includes(id)), NEW];

export function personOf(option: PassengerOption, buyer: Customer) {
  if (option.type === 'Favourite') return option.favourite;
  return option.type === 'Me' ? { ...buyer, dateOfBirth: buyer.birthdate } : undefined;
}

export function optionNamedLike(
  passenger: Named,
  options: readonly PassengerOption[],
  buyer: Customer,
) {
  if (!passenger.firstName) return undefined;

  return options.find(option => {
    const person = personOf(option, buyer);
    return (
      !!person && person.firstName === passenger.firstName && person.lastName === passenger.lastName
    );
  });
}

export function displayNameOf(
  option: PassengerOption,
  buyer: Customer,
  texts: { me: string; newPassenger: string },
) {
  if (option.type === 'Favourite')
    return option.favourite.externalReferences?.nickname || fullName(option.favourite);
  return option.type === 'Me'
    ? `${texts.me} (${buyer.firstName} ${buyer.lastName})`
    : texts.newPassenger;
}

/** What a row holds once somebody is chosen for it. */
export function rowFor(
  option: PassengerOption,
  start: PassengerRow,
  buyer: Customer,
): PassengerRow {
  if (option.type === 'Me') return asCustomerRow(start, buyer);

  // After a submit the starting values are another passenger's, whose contacts must not stay.
  const blank = {
    ...start,
    gender: null,
    firstName: '',
    lastName: '',
    birthdate: '',
    email: '',
    phoneNumber: '',
    isCustomer: false,
    toBeSaved: false,
  };
  if (option.type !== 'Favourite') return blank;

  const { gender, firstName, lastName, dateOfBirth } = option.favourite;
  const isSamePerson = fullName(start) === fullName(option.favourite);
  return {
    ...blank,
    ...(isSamePerson && { email: start.email, phoneNumber: start.phoneNumber }),
    gender: gender === 'F' || gender === 'M' ? gender : null,
    firstName: firstName ?? '',
    lastName: lastName ?? '',
    birthdate: dateOfBirth,
  };
}

/**
 * For a row of a sale in which nobody is chosen. One that was filled in by hand, before a login or
 * at an earlier visit, counts as a new passenger: its fields would be hidden otherwise.
 */
export function automaticChoice(
  row: PassengerRow,
  options: readonly PassengerOption[],
  isFirstAdult: boolean,
) {
  const isBlank = !fullName(row);
  if (row.isCustomer || (isBlank && isFirstAdult)) return options.find(({ type }) => type === 'Me');
  return isBlank ? undefined : NEW;
}
