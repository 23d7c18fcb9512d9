import type { Action } from '@reduxjs/toolkit';
import { call, put, race, take } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { Direction, Package } from '#core/api/records';
import { bookingOf } from '#core/store/bookingResponse';
import { sendChange } from '#core/store/common/changes/lostResponses';
import { RequestFailure } from '#core/store/failure';
import { sagaWithCallback, select } from '#core/store/saga';
import { settle } from '#core/store/settle';
import { logout } from '#core/store/user/auth/state';
import { cancelledSale, resetSale } from '../actions';
import { journeySearchParamsSelector } from '../journeySearch/selectors';
import { selectService, serviceSelector, type selectPackage } from '../userSelection';
import { resaleMatchSelector } from '../vedereviro/state';
import { seatsGoneOf } from '../vedereviro/workers';
import { askForBooking, changeBooking, heldBooking, noBookingFor } from './change';
import { saleGateway } from './gateway';
import { bookingSelector } from './selectors';
import {
  createdBooking,
  updatedBooking,
  watchBooking,
  type revertOptions,
  type revertTravels,
} from './state';

/** A choice that the traveller has abandoned is dropped, so that the next one can run. */
export function* choosePackage(action: ReturnType<typeof selectPackage>) {
  yield race([
    call(sagaWithCallback(bookPackage), action),
    call(untilOutboundChanges),
    take(isLogoutOnRequest),
  ]);
}

/** A session that ends by itself does not stop the sale, which goes on for a guest. */
const isLogoutOnRequest = (action: Action) => logout.match(action) && !action.payload?.isByApp;

function* untilOutboundChanges() {
  const chosen = yield* select(serviceSelector('outbound'));
  do yield take([selectService.type, resetSale.type, cancelledSale.type]);
  while ((yield* select(serviceSelector('outbound'))) === chosen);
}

function* bookPackage({ payload }: ReturnType<typeof selectPackage>) {
  const { direction, selectedPackage, appVersion } = payload;
  if (direction === 'outbound') yield* settle(createdBooking, create(selectedPackage, appVersion));
  if (direction === 'inbound') yield* bookInbound(selectedPackage);
  yield put(watchBooking());
}

/**
 * Its response is awaited even if another train is chosen, because that train must then be removed.
 */
function* bookInbound(selectedPackage: Package) {
  const chosen = yield* select(serviceSelector('inbound'));
  yield* changeBooking(addInbound(selectedPackage));
  if ((yield* select(serviceSelector('inbound'))) !== chosen)
    throw new RequestFailure('Another service has been selected meanwhile');
}

function* chosenService(direction: Direction) {
  const service = yield* select(serviceSelector(direction));
  if (!service)
    throw new RequestFailure('Service must be selected before dispatching selectPackage action');
  return { ...service, direction };
}

function* create(selectedPackage: Package, appVersion?: string) {
  const choice = {
    service: yield* chosenService('outbound'),
    package: selectedPackage,
    vedereviro: yield* select(resaleMatchSelector),
    appVersion,
    nbBabies: (yield* select(journeySearchParamsSelector))?.nbBabies,
  };
  const response = yield* sendChange(saleGateway, (token, language) =>
    getApi().saleCreateBooking(token, choice, language),
  );
  return bookingOf(response, seatsGoneOf(response));
}

function* addInbound(selectedPackage: Package) {
  const service = yield* chosenService('inbound');
  const { bookingNumber } = yield* heldBooking(noBookingFor('selectPackage(inbound)'));
  const choice = { service, package: selectedPackage, booking: bookingNumber };

  return yield* askForBooking((token, language) =>
    getApi().saleUpdateBookingForInbound(token, choice, language),
  );
}

const noTravelFor = (action: string) =>
  new RequestFailure(`Travel must be created before dispatching ${action} action`);

export function* takeOutOptions({ payload }: ReturnType<typeof revertOptions>) {
  yield* changeBooking(withoutOptions(payload.direction));
}

function* withoutOptions(direction: Direction) {
  const booking = yield* heldBooking(noBookingFor('revertOptions'));
  if (!booking[direction]) throw noTravelFor('revertOptions');

  return yield* askForBooking((token, language) =>
    getApi().saleBackOptions(token, booking.bookingNumber, { direction }, language),
  );
}

export function* takeOutTravel({ payload: { direction } }: ReturnType<typeof revertTravels>) {
  const booking = yield* select(bookingSelector);
  if (booking && !booking[direction]) {
    // The booking is already correct: only the caller is told that there was nothing to remove.
    yield put(updatedBooking(booking));
    throw noTravelFor('revertTravels');
  }
  yield* changeBooking(withoutTravel(direction));
}

function* withoutTravel(direction: Direction) {
  const { bookingNumber } = yield* heldBooking(noBookingFor('revertTravels'));
  return yield* askForBooking((token, language) =>
    getApi().saleBackTravel(token, bookingNumber, { direction }, language),
  );
}
