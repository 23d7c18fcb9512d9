import dayjs from 'dayjs';
import type {
  FavouriteJourney,
  FavouritePassenger,
  FavouritePaymentCard,
  UserAccount,
} from '#core/api/records';
import { now } from '#core/utils/time/clock';
import { formatBirthdateToISO } from '#core/utils/time/date';
import type { PassengerValues, UserInformation } from './state';

const withReferences = (
  account: UserAccount,
  change: Partial<UserAccount['externalReferences']>,
): UserAccount => ({
  ...account,
  externalReferences: { ...account.externalReferences, ...change },
});

export function withInformation(account: UserAccount, values: UserInformation) {
  const { gender, firstName, lastName, phoneNumber, postalCode } = values;
  const held = account.externalReferences;
  const person = { gender, firstName, lastName, phoneNumber, postalCode };
  const dateOfBirth = formatBirthdateToISO(values.dateOfBirth) ?? account.dateOfBirth;

  return withReferences(Object.assign({ ...account, dateOfBirth }, person), {
    mailOptinPartn: values.mailOptinPartn ?? held?.mailOptinPartn,
    mailOptoutZenta: values.mailOptoutZenta ?? held?.mailOptoutZenta,
  });
}

/** On the device's clock, without a zone. */
export const optinTime = () => dayjs(now()).format('YYYY-MM-DDTHH:mm:ss');

export const passengerOf = ({
  dateOfBirth,
  nickname,
  ...person
}: PassengerValues): FavouritePassenger => ({
  ...person,
  dateOfBirth: formatBirthdateToISO(dateOfBirth) ?? '',
  externalReferences: {
    optin: person.optin ? optinTime() : '',
    nickname: nickname ?? '',
  },
});

function favourites<Entry>(
  listOf: (account: UserAccount) => Entry[] | undefined,
  withList: (account: UserAccount, list: Entry[]) => UserAccount,
) {
  /** `index` refers to `seen`, the account as it was when the customer made the request. */
  const replace = (account: UserAccount, seen: UserAccount, index: number, ...entry: Entry[]) => {
    const list = listOf(account) ?? [];
    const place = placeOf(list, listOf(seen) ?? [], index);
    return withList(
      account,
      list.flatMap((each, at) => (at === place ? entry : [each])),
    );
  };

  const add = (account: UserAccount, entry: Entry) =>
    withList(account, [...(listOf(account) ?? []), entry]);

  return { add, replace, remove: replace };
}

/** Entries have no id, and an earlier change may have moved, edited or removed this one. */
function placeOf(list: unknown[], seen: unknown[], index: number) {
  const [held, earlier] = [textsOf(list), textsOf(seen)];
  const wanted = earlier[index];
  if (wanted === undefined) return -1;

  const atSamePlace = held[index];
  if (atSamePlace === wanted) return index;
  if (held.includes(wanted)) return held.indexOf(wanted);
  return atSamePlace && !earlier.includes(atSamePlace) ? index : -1;
}

const textsOf = (list: unknown[]) => list.map(entry => JSON.stringify(entry));

export const journeys = favourites<FavouriteJourney>(
  account => account.externalReferences?.favouriteJourneys,
  (account, favouriteJourneys) => withReferences(account, { favouriteJourneys }),
);

export const passengers = favourites<FavouritePassenger>(
  account => account.favouritePassengers,
  (account, favouritePassengers) => ({ ...account, favouritePassengers }),
);

export const cards = favourites<FavouritePaymentCard>(
  account => account.externalReferences?.favouritePaymentCards,
  (account, favouritePaymentCards) => withReferences(account, { favouritePaymentCards }),
);
