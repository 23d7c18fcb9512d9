import { call, fork, put, race, take } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { Direction, Package } from '#core/api/records';
import type { OnComplete } from '#core/store/actions';
import { bookingOf } from '#core/store/bookingResponse';
import { sendChange, upToDate } from '#core/store/common/changes/lostResponses';
import { RequestFailure } from '#core/store/failure';
import { sagaWithCallback, select } from '#core/store/saga';
import { settle } from '#core/store/settle';
import { emptiesPages } from '#core/store/user/auth/state';
import { isSameData } from '#core/utils/isSameData';
import { cancelledSale, resetSale } from '../actions';
import { ensureSaleToken } from '../ensureSaleToken';
import { journeySearchParamsSelector } from '../journeySearch/selectors';
import { selectPackage, selectService, serviceSelector } from '../userSelection';
import { resaleMatchSelector } from '../vedereviro/state';
import { seatsGoneOf } from '../vedereviro/workers';
import { askForSaleChange, changeSale, heldBooking, noBookingFor } from './change';
import { saleGateway } from './gateway';
import { bookingSelector } from './selectors';
import {
  createdBooking,
  updatedBooking,
  watchBooking,
  startedSeatRelease,
  type releaseSeats,
  type revertOptions,
  type revertTravels,
} from './state';

type Choice = ReturnType<typeof selectPackage>;

/** A package that is chosen while an earlier choice is under way is booked after it. */
export const watchPackageChoices = () =>
  fork(function* (): Generator<unknown, never> {
    let next: Choice | undefined;
    while (true) {
      // The end of the earlier choice has changed the status that this one had set.
      if (next) yield put(next);
      next = yield* choosePackage(next ?? (yield take(selectPackage.type)));
    }
  });

/**
 * Returns the choice that has replaced this one meanwhile. Only the newest is called back. One that
 * the traveller has abandoned is dropped.
 */
function* choosePackage(choice: Choice) {
  const { direction } = choice.payload;
  const service = yield* select(serviceSelector(direction));
  let newest = choice;
  let next: Choice | undefined;

  function* followChoices(): Generator<unknown, never> {
    while (true) {
      newest = yield take(selectPackage.type);
      const isDoubleTap =
        isSameData(newest.payload, choice.payload) &&
        (yield* select(serviceSelector(direction))) === service;
      next = isDoubleTap ? undefined : newest;
    }
  }

  const work = sagaWithCallback(() => bookPackage(choice.payload, () => !next));
  const onComplete: OnComplete<void> = result => next ?? newest.meta?.onComplete?.(result);
  yield race([
    call(work, { ...choice, meta: { onComplete } }),
    call(followChoices),
    call(function* () {
      yield race([call(untilOutboundChanges), take(emptiesPages)]);
      next = undefined;
    }),
  ]);
  return next;
}

function* untilOutboundChanges() {
  const chosen = yield* select(serviceSelector('outbound'));
  do yield take([selectService.type, resetSale.type, cancelledSale.type]);
  while ((yield* select(serviceSelector('outbound'))) === chosen);
}

/** The seats of a choice that is no longer wanted are released. */
function* bookPackage(choice: Choice['payload'], isWanted: () => boolean) {
  if (choice.direction === 'outbound') yield* bookOutbound(choice, isWanted);
  if (choice.direction === 'inbound') yield* bookInbound(choice, isWanted);
  yield put(watchBooking());
}

function* bookOutbound(
  { selectedPackage, appVersion }: Choice['payload'],
  isWanted: () => boolean,
) {
  const { bookingNumber } = yield* settle(createdBooking, create(selectedPackage, appVersion), {
    isAwaited: isWanted,
  });
  if (!isWanted()) yield* release(bookingNumber);
}

/**
 * Its response is awaited even if another train is chosen, because that train must then be removed.
 */
function* bookInbound({ selectedPackage }: Choice['payload'], isWanted: () => boolean) {
  const chosen = yield* select(serviceSelector('inbound'));
  yield* changeSale(updatedBooking, addInbound(selectedPackage, isWanted));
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

function* addInbound(selectedPackage: Package, isWanted: () => boolean) {
  const service = yield* chosenService('inbound');
  const { bookingNumber } = yield* heldBooking(noBookingFor('selectPackage(inbound)'));
  const choice = { service, package: selectedPackage, booking: bookingNumber };

  const booking = yield* askForSaleChange((token, language) =>
    getApi().saleUpdateBookingForInbound(token, choice, language),
  );
  return isWanted() ? booking : yield* withoutTravel('inbound');
}

/** The response does not matter: a hold that is not released expires by itself. */
export function* release(bookingNumber: string) {
  yield call(getApi().saleCancelBooking, yield* ensureSaleToken(), bookingNumber);
}

const noTravelFor = (action: string) =>
  new RequestFailure(`Travel must be created before dispatching ${action} action`);

export function* takeOutOptions({ payload }: ReturnType<typeof revertOptions>) {
  yield* changeSale(updatedBooking, withoutOptions(payload.direction));
}

function* withoutOptions(direction: Direction) {
  const booking = yield* heldBooking(noBookingFor('revertOptions'));
  if (!booking[direction]) throw noTravelFor('revertOptions');

  return yield* askForSaleChange((token, language) =>
    getApi().saleBackOptions(token, booking.bookingNumber, { direction }, language),
  );
}

export function* giveUpSeats({ payload }: ReturnType<typeof releaseSeats>) {
  yield* changeSale(updatedBooking, withoutSeats(payload.direction));
}

function* withoutSeats(direction: Direction) {
  const unfinished = (yield* select(bookingSelector))?.seatRelease;
  const held = yield* heldBooking(noBookingFor('releaseSeats'));
  if (unfinished === direction) return held;

  const booking = yield* upToDate(saleGateway, held);
  if (!booking[direction]) throw noTravelFor('releaseSeats');
  yield put(startedSeatRelease(direction));
  const marked = { ...booking, isStale: true, seatRelease: direction };
  try {
    return yield* upToDate(saleGateway, marked);
  } catch (failure) {
    // A lost response is followed up at once, like that of any other change. A refusal is final.
    if (!(yield* select(bookingSelector))?.seatRelease) throw failure;
    return yield* upToDate(saleGateway, marked);
  }
}

export function* takeOutTravel({ payload: { direction } }: ReturnType<typeof revertTravels>) {
  const booking = yield* select(bookingSelector);
  if (booking && !booking[direction]) {
    // The booking is already correct: only the caller is told that there was nothing to remove.
    yield put(updatedBooking(booking));
    throw noTravelFor('revertTravels');
  }
  yield* changeSale(updatedBooking, withoutTravel(direction));
}

function* withoutTravel(direction: Direction) {
  const { bookingNumber } = yield* heldBooking(noBookingFor('revertTravels'));
  return yield* askForSaleChange((token, language) =>
    getApi().saleBackTravel(token, bookingNumber, { direction }, language),
  );
}
