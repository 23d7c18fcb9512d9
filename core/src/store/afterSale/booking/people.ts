import { getApi } from '#core/api';
import type { BookingRecord } from '#core/api/records';
import type { ContactFormValues } from '#core/booking/contactForm';
import { prepareContactsBookingUpdate } from '#core/booking/contactsUpdate';
import { toOptins, type CommercialOptins } from '#core/booking/optins';
import { passengerTypesToCount } from '#core/booking/passengers';
import type { Operation } from '#core/store/ask';
import { saveFavourites } from '#core/store/common/booking/favourites';
import { upToDate } from '#core/store/common/changes/lostResponses';
import { orAfterPayment } from '#core/store/common/payment/optins';
import { whileLoggedIn } from '#core/store/user/auth/crmToken';
import { updateOptionsOnFetchedBooking } from '../options/workers';
import { askWithBookingToken } from '../auth/workers';
import { paymentActions } from '../payment';
import {
  askForChange,
  askForRecord,
  changeBooking,
  heldBooking,
  noBookingFor,
  notRetrievedFor,
} from './change';
import { afterSaleGateway } from './gateway';
import {
  fetchedBooking,
  updatedBooking,
  type addBookingPassengers,
  type PassengerTotals,
  type updateBookingContacts,
  updateOptins,
} from './state';

export function* sendContacts({ payload }: ReturnType<typeof updateBookingContacts>) {
  const booking = yield* changeBooking(
    (_, failure?) => (failure ? fetchedBooking(undefined, failure) : undefined),
    withContacts(payload),
    ['contacts', 'extras', 'amounts'],
  );
  yield* whileLoggedIn(updateOptionsOnFetchedBooking(fetchedBooking(booking)));
}

function* withContacts(values: ContactFormValues) {
  const held = yield* heldBooking(noBookingFor('updateBookingContacts'));
  const booking = prepareContactsBookingUpdate(held, values);
  yield* saveFavourites(values);

  return yield* askForChange((token, language) =>
    getApi().afterSaleUpdateContacts(token, { booking }, language),
  );
}

export function* sendOptins({ payload }: ReturnType<typeof updateOptins>) {
  yield* changeBooking(updatedBooking, withOptins(payload), []);
}

function* withOptins(choice: CommercialOptins) {
  const { bookingNumber } = yield* heldBooking(noBookingFor('updateOptins'));
  const operation: Operation<BookingRecord> = (token, language) =>
    getApi().afterSaleUpdateOptins(token, bookingNumber, toOptins(choice), language);

  return yield* orAfterPayment(
    {
      bookingNumber,
      choice,
      operation,
      ask: askWithBookingToken,
      actions: paymentActions,
      updateOptins,
    },
    // Even if the response is lost, the cart stays as it is shown.
    askForRecord(operation),
  );
}

export function* addPassengers({ payload }: ReturnType<typeof addBookingPassengers>) {
  yield* changeBooking(fetchedBooking, withPassengers(payload), [
    'party',
    'contacts',
    'extras',
    'amounts',
  ]);
}

function* withPassengers(wanted: PassengerTotals) {
  const held = yield* heldBooking(notRetrievedFor('addBookingPassengers'));
  const booking = yield* upToDate(afterSaleGateway, held);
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
