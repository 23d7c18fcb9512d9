import type { FavouritePassenger, UserAccount } from '#core/api/records';
import type { ContactFormValues, ContactPassenger } from '#core/booking/contactForm';
import { attempt } from '#core/store/saga';
import { optinTime } from '#core/store/user/account/edits';
import { changeAccount } from '#core/store/user/account/queue';
import { ensureCrmToken } from '#core/store/user/auth/crmToken';
import { formatBirthdateToISO } from '#core/utils/time/date';

/** Adds to the account the passengers whom the form marks for it. Fails for a guest only. */
export function* saveFavourites({ passengers: { adults, children } }: ContactFormValues) {
  const passengers = [...adults, ...children].filter(passenger => passenger.toBeSaved);
  if (passengers.length === 0) return;

  yield* ensureCrmToken();
  // Favourites are a convenience: the booking goes on without them.
  yield* attempt(changeAccount(account => withNewFavourites(account, passengers.map(favouriteOf))));
}

const favouriteOf = (passenger: ContactPassenger): FavouritePassenger => ({
  gender: passenger.gender ?? '',
  firstName: passenger.firstName,
  lastName: passenger.lastName,
  dateOfBirth: formatBirthdateToISO(passenger.birthdate) ?? '',
  externalReferences: { optin: optinTime() },
});

const isSamePerson = (one: FavouritePassenger, other: FavouritePassenger) =>
  one.firstName === other.firstName &&
  one.lastName === other.lastName &&
  one.dateOfBirth === other.dateOfBirth;

function withNewFavourites(account: UserAccount, wanted: FavouritePassenger[]) {
  const held = account.favouritePassengers ?? [];
  const added = wanted.filter(person => !held.some(other => isSamePerson(person, other)));
  return added.length > 0 ? { ...account, favouritePassengers: [...held, ...added] } : undefined;
}
