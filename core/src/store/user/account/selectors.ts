import dayjs from 'dayjs';
import type { FavouriteJourney, FavouritePaymentCard } from '#core/api/records';
import { CHILD_AGE_LIMIT } from '#core/constants/general';
import { createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { originStationsSelector } from '#core/store/stations/selectors';
import { hash } from '#core/utils/hash';
import { formatBirthdateToISO, formatISOToBirthdate } from '#core/utils/time/date';
import { isAuthenticatedSelector } from '../auth/state';

const NO_JOURNEYS: FavouriteJourney[] = [];

export const dataSelector = (state: RootState) => state.user.account.data;
export const userStatusSelector = (state: RootState) => state.user.account.status;

const references = (state: RootState) => dataSelector(state)?.externalReferences;

export const userEmailSelector = (state: RootState) => dataSelector(state)?.email;
const userFirstNameSelector = (state: RootState) => dataSelector(state)?.firstName;
const userLastNameSelector = (state: RootState) => dataSelector(state)?.lastName;
const userNotConfirmed = (state: RootState) => dataSelector(state)?.notConfirmed;

export const userDataSelector = createSelector(
  dataSelector,
  account =>
    account && { ...account, dateOfBirth: formatISOToBirthdate(account.dateOfBirth) ?? '' },
);

const userHashedEmailSelector = createSelector(userEmailSelector, email =>
  email ? hash(email) : undefined,
);

const userFullNameSelector = createSelector(
  userFirstNameSelector,
  userLastNameSelector,
  (firstName, lastName) => (firstName && lastName ? `${firstName} ${lastName}` : undefined),
);

const userFavouriteOriginSelector = (state: RootState) => dataSelector(state)?.favouriteOrigin;

/** The account holds the name alone. That of a whole city ends in the language of its day. */
const cityOf = (name = '') => /^(.+) \(/.exec(name)?.[1];

const userFavouriteStationSelector = createSelector(
  userFavouriteOriginSelector,
  originStationsSelector,
  (favourite, stations) =>
    stations.find(({ name }) => name === favourite) ??
    stations.find(({ name }) => !!cityOf(name) && cityOf(name) === cityOf(favourite)),
);

const userFavouriteCardsSelector = createSelector(
  (state: RootState) => references(state)?.favouritePaymentCards,
  cards => cards?.map(withDisplayTexts) ?? [],
);

function withDisplayTexts(card: FavouritePaymentCard) {
  const number = card.obfuscatedCardNumber.replace(/#/g, '•').padStart(16, '•');
  const expiry = card.expiredDate ?? '';
  return {
    ...card,
    formattedObfuscatedCardNumber: number.replace(/.{4}(?=.)/g, '$& '),
    formattedExpiryDate: `${expiry.slice(4, 6)}/${expiry.slice(2, 4)}`,
  };
}

const userFavouritePassengersSelector = createSelector(
  (state: RootState) => dataSelector(state)?.favouritePassengers,
  passengers =>
    passengers?.map(passenger => ({
      ...passenger,
      firstName: passenger.firstName.trim(),
      lastName: passenger.lastName.trim(),
      dateOfBirth: formatISOToBirthdate(passenger.dateOfBirth) ?? '',
    })) ?? [],
);

/** By their age on the day of travel. Somebody without a date of birth counts as a child. */
const userPassengersSelector = selectorFactory((date: string) =>
  createSelector(userFavouritePassengersSelector, passengers => {
    const isAdult = ({ dateOfBirth }: { dateOfBirth: string }) =>
      dayjs(date).diff(formatBirthdateToISO(dateOfBirth), 'year') >= CHILD_AGE_LIMIT;
    return {
      adults: passengers.filter(isAdult),
      children: passengers.filter(passenger => !isAdult(passenger)),
    };
  }),
);

const INFORMATION = [
  'gender',
  'firstName',
  'lastName',
  'email',
  'phoneNumber',
  'postalCode',
  'dateOfBirth',
] as const;

const userAccountCompletionSelector = createSelector(dataSelector, account => {
  const steps = {
    hasCompletedInformation: INFORMATION.every(field => account?.[field]),
    hasCreditCards: !!account?.externalReferences?.favouritePaymentCards?.length,
    hasDepartureStation: !!account?.favouriteOrigin,
    hasFavoriteTrip: !!account?.externalReferences?.favouriteJourneys?.length,
  };
  return { ...steps, rate: 25 * Object.values(steps).filter(Boolean).length };
});

export const accountSelectors = {
  userStatusSelector,
  userErrorSelector: (state: RootState) => state.user.account.error,
  userAccountIsNotLoadedSelector: (state: RootState) => !dataSelector(state),
  userEmailSelector,
  userFirstNameSelector,
  userLastNameSelector,
  userNotConfirmed,
  logoutUrlSelector: (state: RootState) => dataSelector(state)?.logoutUrl,
  userStatusAccount: (state: RootState) => references(state)?.accountStatus,
  /**
   * Stricter than `isAuthenticatedSelector`: most screens treat an unconfirmed account as logged out.
   */
  isLoggedInSelector: (state: RootState) =>
    !!isAuthenticatedSelector(state) && !userNotConfirmed(state),
  hasAccountPVXOutageSelector: (state: RootState) => dataSelector(state)?.isPvxAvailable === false,
  userDataSelector,
  userHashedEmailSelector,
  userFullNameSelector,
  userFavouriteOriginSelector,
  userFavouriteStationSelector,
  userFavouriteOriginUicCodeSelector: (state: RootState) =>
    userFavouriteStationSelector(state)?.UICStationCode,
  userFavouriteJourneysSelector: (state: RootState) =>
    references(state)?.favouriteJourneys ?? NO_JOURNEYS,
  userFavouriteCardsSelector,
  userFirstFavouriteCardLabelSelector: (state: RootState) =>
    userFavouriteCardsSelector(state)[0]?.formattedObfuscatedCardNumber,
  userFavouritePassengersSelector,
  userPassengersSelector,
  userAccountCompletionSelector,
};
