import dayjs from 'dayjs';
import type {
  FavouriteJourney,
  FavouritePassenger,
  FavouritePaymentCard,
  UserAccount,
} from '#core/api/records';
import { RequestFailure } from '#core/store/failure';
import { isSameData } from '#core/utils/isSameData';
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

/** The values that differ from those shown. A form shows a missing one as an empty text, or as false. */
const changesOf = <Values extends object>(values: Values, shown: Partial<Values> = {}) =>
  Object.fromEntries(
    Object.entries(values).filter(
      ([field, value]) => (value || undefined) !== (shown[field as keyof Values] || undefined),
    ),
  );

/** Changes only what the customer has changed in the form: the rest may be out of date there. */
export function withInformation(account: UserAccount, values: UserInformation, seen: UserAccount) {
  const { gender, firstName, lastName, phoneNumber, postalCode } = values;
  const dateOfBirth = formatBirthdateToISO(values.dateOfBirth) ?? seen.dateOfBirth;
  const person = { gender, firstName, lastName, phoneNumber, postalCode, dateOfBirth };
  const shown = seen.externalReferences;
  const optins = {
    mailOptinPartn: values.mailOptinPartn ?? shown?.mailOptinPartn,
    mailOptoutZenta: values.mailOptoutZenta ?? shown?.mailOptoutZenta,
  };

  return withReferences({ ...account, ...changesOf(person, seen) }, changesOf(optins, shown));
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

function favourites<Entry extends object>(
  listOf: (account: UserAccount) => Entry[] | undefined,
  withList: (account: UserAccount, list: Entry[]) => UserAccount,
  /** What the customer has entered. */
  contentOf: (entry: Entry) => unknown = entry => entry,
) {
  /** An equal entry has been saved by an earlier try, whose response was lost. */
  const add = (account: UserAccount, entry: Entry) => {
    const list = listOf(account) ?? [];
    const isSaved = list.some(one => isSameData(contentOf(one), contentOf(entry)));
    return isSaved ? undefined : withList(account, [...list, entry]);
  };

  /** `index` refers to `seen`, the account as it was when the customer made the request. */
  const find = (account: UserAccount, seen: UserAccount, index: number) => {
    const list = listOf(account) ?? [];
    const wanted = listOf(seen)?.[index];
    return { list, wanted, place: wanted ? placeOf(list, wanted) : -1 };
  };

  const replace = (account: UserAccount, seen: UserAccount, index: number, entry: Entry) => {
    const { list, wanted, place } = find(account, seen, index);
    // It has been removed or edited on another device.
    if (!wanted || place < 0) throw new RequestFailure('unknown');
    editedHere.set(wanted, entry);
    return withList(
      account,
      list.map((each, at) => (at === place ? entry : each)),
    );
  };

  const remove = (account: UserAccount, seen: UserAccount, index: number) => {
    const { list, place } = find(account, seen, index);
    return place < 0
      ? undefined
      : withList(
          account,
          list.filter((_, at) => at !== place),
        );
  };

  return { add, replace, remove };
}

/**
 * Entries have no id. By the entry that the customer saw: what an edit has made of it since, while
 * the next request was waiting.
 */
const editedHere = new WeakMap<object, object>();

function placeOf(list: object[], seen: object) {
  const texts = list.map(entry => JSON.stringify(entry));
  const place = texts.indexOf(JSON.stringify(seen));
  return place < 0 ? texts.indexOf(JSON.stringify(editedHere.get(seen))) : place;
}

export const journeys = favourites<FavouriteJourney>(
  account => account.externalReferences?.favouriteJourneys,
  (account, favouriteJourneys) => withReferences(account, { favouriteJourneys }),
);

export const passengers = favourites<FavouritePassenger>(
  account => account.favouritePassengers,
  (account, favouritePassengers) => ({ ...account, favouritePassengers }),
  ({ gender, firstName, lastName, dateOfBirth, externalReferences }) => [
    gender,
    firstName,
    lastName,
    dateOfBirth,
    externalReferences.nickname || undefined,
  ],
);

/** Its successor may have the same name and number. */
const hasExpired = ({ expiredDate }: FavouritePaymentCard) =>
  !!expiredDate && expiredDate < dayjs(now()).format('YYYYMM');

export const cards = favourites<FavouritePaymentCard>(
  account => account.externalReferences?.favouritePaymentCards,
  (account, favouritePaymentCards) => withReferences(account, { favouritePaymentCards }),
  card => [card.name, card.obfuscatedCardNumber, hasExpired(card)],
);
