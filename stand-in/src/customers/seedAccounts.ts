import type { APITypes } from '@zenta/core';
import type { World } from '../frame/world';
import { obfuscated } from '../payment/cards';
import type { Account } from './accounts';

export const SEED_PASSWORD = 'Voyage-2026';

type Document = APITypes.UserAccount;
type Person = Pick<Document, 'email' | 'firstName' | 'lastName'> & Partial<Document>;

const NO_FAVOURITES: Document['externalReferences'] = {
  favouriteJourneys: [],
  favouritePaymentCards: [],
  mailOptinPartn: false,
  mailOptoutZenta: false,
};

export const newAccount = (person: Person, more?: Partial<Account>): Account => ({
  document: {
    gender: 'F',
    dateOfBirth: '1990-04-12',
    phoneNumber: '+33639980892',
    postalCode: '75011',
    notConfirmed: false,
    isPvxAvailable: true,
    favouriteOrigin: '',
    updatable: updatable(false),
    favouritePassengers: [],
    externalReferences: NO_FAVOURITES,
    ...person,
  },
  password: SEED_PASSWORD,
  logIn: 'password',
  bookingNumbers: [],
  ...more,
});

/** The single sign-on owns the identity fields when it restricts the account. */
const updatable = (isUpdatableRestricted: boolean): Document['updatable'] => ({
  gender: !isUpdatableRestricted,
  firstName: !isUpdatableRestricted,
  lastName: !isUpdatableRestricted,
  dateOfBirth: !isUpdatableRestricted,
  email: false,
  phoneNumber: true,
  codePostal: true,
  isUpdatableRestricted,
});

const person = (firstName: string, lastName: string, gender: 'F' | 'M'): Person => ({
  email: `${firstName.normalize('NFD').replace(/\W/g, '').toLowerCase()}@example.test`,
  firstName,
  lastName,
  gender,
});

function alice(now: number) {
  const year = new Date(now).getUTCFullYear();
  const traveller = (
    firstName: string,
    lastName: string,
    gender: string,
    born: string,
  ): APITypes.FavouritePassenger => ({
    firstName,
    lastName,
    gender,
    dateOfBirth: born,
    externalReferences: { optin: `${year - 1}-09-01T10:00:00` },
  });
  const card = (
    name: string,
    lastDigits: string,
    cardBrand: string,
  ): APITypes.FavouritePaymentCard => ({
    name,
    obfuscatedCardNumber: obfuscated(lastDigits),
    expiredDate: `${year + 3}12`,
    optin: true,
    cardBrand,
  });

  return newAccount({
    ...person('Alice', 'Martin', 'F'),
    favouriteOrigin: 'Paris Sud',
    favouritePassengers: [
      traveller('Paul', 'Martin', 'M', '1988-11-03'),
      traveller('Jeanne', 'Moreau', 'F', '1958-06-21'),
      traveller('Léa', 'Martin', 'F', `${year - 8}-02-14`),
      traveller('Tom', 'Martin', 'M', `${year - 5}-07-30`),
    ],
    externalReferences: {
      ...NO_FAVOURITES,
      favouriteJourneys: [
        { name: 'Bureau', origin: '87990102', destination: '87990201' },
        { name: 'Vacances', origin: '87990102', destination: '87990300' },
        { name: 'Famille', origin: '87990103', destination: '87991500' },
      ],
      favouritePaymentCards: [card('Carte perso', '1112', 'CB'), card('Carte pro', '2227', 'VISA')],
    },
  });
}

export function seedAccounts({ state, now }: World) {
  const logIn = 'singleSignOn';
  const accounts = [
    alice(now),
    newAccount({
      ...person('Bruno', 'Petit', 'M'),
      phoneNumber: '',
      externalReferences: {
        ...NO_FAVOURITES,
        favouriteJourneys: [{ name: 'Week-end', origin: '87990103', destination: '87991400' }],
      },
    }),
    newAccount(
      {
        ...person('Chloé', 'Durand', 'F'),
        updatable: updatable(true),
        externalReferences: { ...NO_FAVOURITES, accountStatus: 'MIGRATED' },
      },
      { logIn },
    ),
    newAccount(person('Dario', 'Rossi', 'M'), { logIn, needCgu: true }),
    newAccount(person('Emma', 'Lefèvre', 'F'), { logIn, needWarning: true }),
    newAccount(person('Farid', 'Benali', 'M'), { logIn: 'passwordThenMigration' }),
    newAccount({ ...person('Gaëlle', 'Le Goff', 'F'), notConfirmed: true }),
    newAccount({ ...person('Hugo', 'Bernard', 'M'), isPvxAvailable: false }, { logIn }),
  ];
  for (const account of accounts) state.accounts.set(account.document.email, account);
}
