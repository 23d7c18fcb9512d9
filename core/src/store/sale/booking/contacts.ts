import { getApi } from '../../../api';
import type { FavouritePassenger, UserAccount } from '../../../api/records';
import type { ContactFormValues, ContactPassenger } from '../../../booking/contactForm';
import { prepareContactsBookingUpdate } from '../../../booking/contactsUpdate';
import { formatBirthdateToISO } from '../../../utils/date';
import { attempt } from '../../saga';
import { optinTime } from '../../user/account/edits';
import { changeAccount } from '../../user/account/queue';
import { ensureCrmToken } from '../../user/auth/ensureCrmToken';
import type { CommercialOptins, updateBookingContacts, updateOptins } from './actions';
import { askForBooking, changeBooking, heldBooking, noBookingFor } from './change';

export function* sendContacts({ payload }: ReturnType<typeof updateBookingContacts>) {
  yield* changeBooking(withContacts(payload));
}

function* withContacts(values: ContactFormValues) {
  const held = yield* heldBooking(noBookingFor('updateBookingContacts'));
  const booking = prepareContactsBookingUpdate(held, values);

  const { adults, children } = values.passengers;
  yield* saveFavourites([...adults, ...children].filter(passenger => passenger.toBeSaved));

  return yield* askForBooking((token, language) =>
    getApi().saleUpdateContacts(token, { booking }, language),
  );
}

/** Fails for a guest only. */
function* saveFavourites(passengers: ContactPassenger[]) {
  if (passengers.length === 0) return;

  yield* ensureCrmToken();
  // Favourites are a convenience: the sale goes on without them.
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

export function* sendOptins({ payload }: ReturnType<typeof updateOptins>) {
  yield* changeBooking(withOptins(payload));
}

function* withOptins({ refusedCommercialInfos, acceptedCommercialInfos }: CommercialOptins) {
  const { bookingNumber } = yield* heldBooking(noBookingFor('updateOptins'));
  const optins = {
    mailOptoutZenta: refusedCommercialInfos,
    mailOptinPartn: acceptedCommercialInfos,
  };
  return yield* askForBooking((token, language) =>
    getApi().saleUpdateOptins(token, bookingNumber, optins, language),
  );
}
