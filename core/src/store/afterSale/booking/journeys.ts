import { put } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { BookingRecord } from '#core/api/records';
import { DIRECTIONS } from '#core/booking/directions';
import { isCancelled } from '#core/booking/trains';
import { catchUpAfterLoss, unlessMade } from '#core/store/common/changes/lostResponses';
import { fateOfFailure, RequestFailure } from '#core/store/failure';
import { trying } from '#core/store/user/openTries';
import { select } from '#core/store/saga';
import { updateSavedCustomer } from '#core/store/savedInputs';
import { doubtingTickets } from '../tickets';
import { askForChange, changeBooking, heldBooking, notRetrievedFor } from './change';
import { afterSaleGateway } from './gateway';
import { bookingSelector } from './selectors/record';
import {
  cancelledJourneysBooking,
  updatedBooking,
  type cancelJourneysBooking,
  type upgradeBookingPackage,
} from './state';

type Upgrade = ReturnType<typeof upgradeBookingPackage>;

export function* cancelJourneys({ payload }: ReturnType<typeof cancelJourneysBooking>) {
  const cancelling = trying('cancellation', mayBeDone =>
    withoutTrains(payload.segments, mayBeDone),
  );
  yield* changeBooking(cancelledJourneysBooking, doubtingTickets(cancelling));
}

function* withoutTrains(segments: string[], mayBeDone: boolean) {
  const held = yield* heldBooking(notRetrievedFor('cancelJourneysBookingPackage'));
  const cancelling = askForChange((token, language) =>
    getApi().afterSaleCancelJourneysBooking(token, held.bookingNumber, { segments }, language),
  );
  const isDone = areCancelled(segments);

  try {
    return yield* unlessMade(afterSaleGateway, held, isDone, cancelling);
  } catch (failure) {
    // After a lost response the booking has been read again, but not after a refusal.
    if (mayBeDone && !fateOfFailure(failure).mayBeDone) yield* catchUpAfterLoss(afterSaleGateway);
    // A cancellation is final at once, so the traveller must not be told that it failed.
    const current = yield* select(bookingSelector);
    if (current && !isDone(held) && isDone(current)) return current;
    throw failure;
  }
}

const areCancelled = (trainIds: string[]) => (booking: BookingRecord) => {
  const trains = DIRECTIONS.flatMap(direction => booking[direction]?.segments ?? []);
  return trainIds.every(id => trains.some(one => one.serviceIdentifier === id && isCancelled(one)));
};

export function* upgradePackage({ payload }: Upgrade) {
  const { customer } = yield* changeBooking(updatedBooking, upgraded(payload), [
    'extras',
    'amounts',
  ]);
  if (!customer) return;

  const { birthDate, postCode } = customer;
  yield put(
    updateSavedCustomer({ ...customer, birthdate: birthDate ?? '', postCode: postCode ?? '' }),
  );
}

function* upgraded({ direction, service }: Upgrade['payload']) {
  const booking = yield* heldBooking(notRetrievedFor('upgradeBookingPackage'));
  if (!booking[direction]) throw new RequestFailure(notRetrievedFor('upgradeBookingPackage'));

  const body = { services: [service], passengers: booking.passengers };
  const upgrading = askForChange((token, language) =>
    getApi().afterSaleUpgradeBooking(token, booking.bookingNumber, body, language),
  );
  const isUpgraded = (now: BookingRecord) => !!now[direction]?.upgradeProvisionalTotalPrice;
  return yield* unlessMade(afterSaleGateway, booking, isUpgraded, upgrading);
}
