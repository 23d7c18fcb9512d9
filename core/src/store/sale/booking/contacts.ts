/*
 * Sends the buyer's contacts and commercial opt-ins for the held booking. Each saga passes its
 * work as a generator to `changeBooking`. The work starts with `heldBooking`, so a missing booking
 * fails before anything is sent, and a seat release that was cut off is finished first.
 */
import { getApi } from '../../../api';
import type { ContactFormValues } from '../../../booking/contactForm';
import { prepareContactsBookingUpdate } from '../../../booking/contactsUpdate';
import { toOptins, type CommercialOptins } from '../../../booking/optins';
import { saveFavourites } from '../../common/booking/favourites';
import type { updateBookingContacts, updateOptins } from './actions';
import { askForBooking, changeBooking, heldBooking, noBookingFor } from './change';

export function* sendContacts({ payload }: ReturnType<typeof updateBookingContacts>) {
  yield* changeBooking(withContacts(payload));
}

function* withContacts(values: ContactFormValues) {
  const held = yield* heldBooking(noBookingFor('updateBookingContacts'));
  const booking = prepareContactsBookingUpdate(held, values);
  // Runs before the request, so it does not depend on the back end accepting the contacts.
  yield* saveFavourites(values);

  return yield* askForBooking((token, language) =>
    getApi().saleUpdateContacts(token, { booking }, language),
  );
}

export function* sendOptins({ payload }: ReturnType<typeof updateOptins>) {
  yield* changeBooking(withOptins(payload));
}

function* withOptins(choice: CommercialOptins) {
  const { bookingNumber } = yield* heldBooking(noBookingFor('updateOptins'));
  return yield* askForBooking((token, language) =>
    getApi().saleUpdateOptins(token, bookingNumber, toOptins(choice), language),
  );
}
