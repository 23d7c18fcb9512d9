import { takeLeading } from 'redux-saga/effects';
import { getApi } from '../../../api';
import type { Registration, SellerRegistrationEntry } from '../../../api/operations/resale';
import type { BookingRecord, Travel } from '../../../api/records';
import type { Operation } from '../../common/changes/gateway';
import { catchUpAfterLoss } from '../../common/changes/lostResponses';
import { FailedResponse, responseIn, unlessExplained } from '../../responses';
import { select } from '../../saga';
import { settle } from '../../settle';
import { askForBooking } from '../auth/workers';
import { afterSaleGateway } from '../booking/gateway';
import { bookingSelector } from '../booking/selectors/record';
import { forOpenBooking } from '../dropping';
import {
  sellerCanceledRegistration,
  sellerCancelRegistration,
  sellerSignedUp,
  sellerSignUp,
} from './actions';

export function* watchAfterSaleSellerRegistration() {
  yield takeLeading(sellerSignUp.type, forOpenBooking(sellerSignUpWorker));
  yield takeLeading(sellerCancelRegistration.type, forOpenBooking(sellerCancelRegistrationWorker));
}

function sellerSignUpWorker({ payload: { bookingNumber, data } }: ReturnType<typeof sellerSignUp>) {
  return register(sellerSignedUp, {
    operation: (token, language) =>
      getApi().sellersWaitingListRegistration(token, data, bookingNumber, language),
    isApplied: booking => data.every(entry => isOnOffer(entry, booking)),
    registered: true,
  });
}

function sellerCancelRegistrationWorker({ payload }: ReturnType<typeof sellerCancelRegistration>) {
  const { bookingNumber, data } = payload;
  return register(sellerCanceledRegistration, {
    operation: (token, language) =>
      getApi().sellerCancelRegistrationApi(token, data, bookingNumber, language),
    isApplied: ({ outbound, inbound }) =>
      (!data.outbound || isKept(outbound)) && (!data.inbound || isKept(inbound)),
    registered: false,
  });
}

const isOnOffer = ({ departureStationUic }: SellerRegistrationEntry, booking: BookingRecord) =>
  [booking.outbound, booking.inbound].some(
    travel =>
      travel?.departureStation.UICStationCode === departureStationUic &&
      travel.vedereviro?.waitingSlot,
  );

// A journey that has been sold is no longer on offer either.
const isKept = (travel?: Travel | null) =>
  !travel?.vedereviro?.waitingSlot && travel?.state !== 'Cancelled';

type Change = Registration & {
  operation: Operation<Registration>;
  isApplied(booking: BookingRecord): boolean;
};

const register = (result: typeof sellerSignedUp, change: Change) =>
  unlessExplained(settle(result, send(change), { detailOf: bodyOfFailure }));

function bodyOfFailure(failure: unknown) {
  const response = responseIn(failure);
  return response?.ok === false ? response.data || {} : undefined;
}

function* send({ operation, isApplied, registered }: Change) {
  const before = yield* select(bookingSelector);
  const response = yield* askForBooking(operation);
  if (response.ok) return response.data;

  // This try or an earlier one may have gone through, or a buyer may have taken the seats.
  yield* catchUpAfterLoss(afterSaleGateway);
  const after = yield* select(bookingSelector);
  if (before && after && !isApplied(before) && isApplied(after)) return { registered };
  throw new FailedResponse(response);
}
