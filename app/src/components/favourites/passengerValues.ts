import type { ShownPassenger } from '#app/routes';

export type PassengerValues = {
  gender?: 'F' | 'M';
  firstName: string;
  lastName: string;
  nickname: string;
  /** "DD/MM/YYYY" */
  dateOfBirth: string;
  optin?: boolean;
};

export const NEW_PASSENGER: PassengerValues = {
  firstName: '',
  lastName: '',
  nickname: '',
  dateOfBirth: '',
};

/** Without the consent, which is asked for again at each change. */
export const passengerValuesOf = (passenger: ShownPassenger): PassengerValues => ({
  gender: (['F', 'M'] as const).find(gender => gender === passenger.gender),
  firstName: passenger.firstName,
  lastName: passenger.lastName,
  nickname: passenger.externalReferences?.nickname ?? '',
  dateOfBirth: passenger.dateOfBirth,
});

/** For values that have passed the validation, which requires the gender. */
export const passengerToSave = ({ gender, ...values }: PassengerValues) => ({
  ...values,
  gender: gender ?? '',
});

export const passengerTitleOf = ({ externalReferences, firstName, lastName }: ShownPassenger) =>
  externalReferences?.nickname || `${firstName} ${lastName}`;
