import { put } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { RequestFailure } from '../../failure';
import { updateSavedCustomer } from '../../savedInputs/actions';
import {
  cancelledJourneysBooking,
  updatedBooking,
  type cancelJourneysBooking,
  type upgradeBookingPackage,
} from './actions';
import { askForRecord, changeBooking, notRetrievedFor, openBooking } from './change';

type Upgrade = ReturnType<typeof upgradeBookingPackage>;

export function* cancelJourneys({ payload }: ReturnType<typeof cancelJourneysBooking>) {
  yield* changeBooking(cancelledJourneysBooking, withoutTrains(payload.segments));
}

function* withoutTrains(segments: string[]) {
  const { bookingNumber } = yield* openBooking(notRetrievedFor('cancelJourneysBookingPackage'));
  return yield* askForRecord((token, language) =>
    getApi().afterSaleCancelJourneysBooking(token, bookingNumber, { segments }, language),
  );
}

export function* upgradePackage({ payload }: Upgrade) {
  const { customer } = yield* changeBooking(updatedBooking, upgraded(payload));
  if (!customer) return;

  const { birthDate, postCode } = customer;
  yield put(
    updateSavedCustomer({ ...customer, birthdate: birthDate ?? '', postCode: postCode ?? '' }),
  );
}

function* upgraded({ direction, service }: Upgrade['payload']) {
  const booking = yield* openBooking(notRetrievedFor('upgradeBookingPackage'));
  if (!booking[direction]) throw new RequestFailure(notRetrievedFor('upgradeBookingPackage'));

  const body = { services: [service], passengers: booking.passengers };
  return yield* askForRecord((token, language) =>
    getApi().afterSaleUpgradeBooking(token, booking.bookingNumber, body, language),
  );
}
