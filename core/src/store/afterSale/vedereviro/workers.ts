import { takeLeading } from 'redux-saga/effects';
import { getApi } from '../../../api';
import type { Registration } from '../../../api/operations/resale';
import type { BookingRecord } from '../../../api/records';
import { responseIn, FailedResponse, unlessExplained } from '../../responses';
import type { Operation } from '../../common/changes/gateway';
import { catchUpAfterLoss, isRefusal, tryToCatchUp } from '../../common/changes/lostResponses';
import { select } from '../../saga';
import { settle } from '../../settle';
import type { RootState } from '../../state';
import { askForBooking } from '../auth/askForBooking';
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

type Offer = ReturnType<typeof sellerSignUp>['payload'];

const sellerSignUpWorker = ({ payload }: ReturnType<typeof sellerSignUp>) =>
  register(sellerSignedUp, offerSeats(payload));

const sellerCancelRegistrationWorker = ({ payload }: ReturnType<typeof sellerCancelRegistration>) =>
  register(
    sellerCanceledRegistration,
    send((token, language) =>
      getApi().sellerCancelRegistrationApi(token, payload.data, payload.bookingNumber, language),
    ),
  );

function bodyOfFailure(failure: unknown) {
  const response = responseIn(failure);
  return response?.ok === false ? response.data || {} : undefined;
}

const register = (
  result: typeof sellerSignedUp,
  work: Generator<unknown, Registration | undefined>,
) => unlessExplained(settle(result, work, { detailOf: bodyOfFailure }));

/**
 * The back end refuses a second offer, so after a failure the booking shows whether one was made.
 */
function* offerSeats({ bookingNumber, data }: Offer) {
  const isOnOffer = (state: RootState) => areOnOffer(data, bookingSelector(state));
  const wasOnOffer = yield* select(isOnOffer);
  try {
    return yield* send((token, language) =>
      getApi().sellersWaitingListRegistration(token, data, bookingNumber, language),
    );
  } catch (failure) {
    if (responseIn(failure) && !wasOnOffer && (yield* select(isOnOffer)))
      return { registered: true };
    throw failure;
  }
}

const areOnOffer = (entries: Offer['data'], booking?: BookingRecord) =>
  entries.every(({ departureStationUic }) =>
    [booking?.outbound, booking?.inbound].some(
      travel =>
        travel?.departureStation.UICStationCode === departureStationUic &&
        travel.vedereviro?.waitingSlot,
    ),
  );

function* send(operation: Operation<Registration>) {
  const response = yield* askForBooking(operation);
  if (response.ok) return response.data;

  // This try or an earlier one may have gone through, and the booking must show that.
  yield* isRefusal(response) ? tryToCatchUp(afterSaleGateway) : catchUpAfterLoss(afterSaleGateway);
  throw new FailedResponse(response);
}
