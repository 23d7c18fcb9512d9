import { getApi } from '../../../api';
import type { ContactFormValues } from '../../../booking/contactForm';
import { prepareContactsBookingUpdate } from '../../../booking/contactsUpdate';
import { passengerTypesToCount } from '../../../booking/passengers';
import { upToDate } from '../../common/changes/lostAnswers';
import type { CommercialOptins } from '../../sale/booking/actions';
import { saveFavourites } from '../../common/booking/favourites';
import { whileLoggedIn } from '../../user/auth/askAsCustomer';
import { updateOptionsOnFetchedBooking } from '../options/loading';
import {
  fetchedBooking,
  updatedBooking,
  type addBookingPassengers,
  type PassengerTotals,
  type updateBookingContacts,
  type updateOptins,
} from './actions';
import { askForChange, changeBooking, notCreatedFor, notRetrievedFor, openBooking } from './change';
import { afterSaleDesk } from './desk';

export function* sendContacts({ payload }: ReturnType<typeof updateBookingContacts>) {
  const booking = yield* changeBooking(
    (_, failure?) => (failure ? fetchedBooking(undefined, failure) : undefined),
    withContacts(payload),
  );
  yield* whileLoggedIn(updateOptionsOnFetchedBooking(fetchedBooking(booking)));
}

function* withContacts(values: ContactFormValues) {
  const held = yield* openBooking(notCreatedFor('updateBookingContacts'));
  const booking = prepareContactsBookingUpdate(held, values);
  yield* saveFavourites(values);

  return yield* askForChange((token, language) =>
    getApi().afterSaleUpdateContacts(token, { booking }, language),
  );
}

export function* sendOptins({ payload }: ReturnType<typeof updateOptins>) {
  yield* changeBooking(updatedBooking, withOptins(payload));
}

function* withOptins({ refusedCommercialInfos, acceptedCommercialInfos }: CommercialOptins) {
  const { bookingNumber } = yield* openBooking(notCreatedFor('updateOptins'));
  const optins = {
    mailOptoutZenta: refusedCommercialInfos,
    mailOptinPartn: acceptedCommercialInfos,
  };
  return yield* askForChange((token, language) =>
    getApi().afterSaleUpdateOptins(token, bookingNumber, optins, language),
  );
}

export function* addPassengers({ payload }: ReturnType<typeof addBookingPassengers>) {
  yield* changeBooking(fetchedBooking, withPassengers(payload));
}

function* withPassengers(wanted: PassengerTotals) {
  const held = yield* openBooking(notRetrievedFor('addBookingPassengers'));
  const booking = yield* upToDate(afterSaleDesk, held);
  const increases = {
    children: wanted.children - passengerTypesToCount(booking.passengers).children,
    nbBabies: wanted.nbBabies - (booking.nbBabies ?? 0),
    pets: wanted.pets - (booking.nbAnimal ?? 0),
  };
  if (!Object.values(increases).some(increase => increase > 0)) return booking;

  return yield* askForChange((token, language) =>
    getApi().afterAddBookingPassengers(token, { booking, ...increases }, language),
  );
}
