import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { takeLeading } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type {
  Registration,
  SellerRegistrationEntry,
  Withdrawal,
} from '#core/api/operations/resale';
import type { BookingRecord, Travel } from '#core/api/records';
import type { Refusal } from '#core/api/response';
import { isCancelled } from '#core/booking/trains';
import { asPayload, createActionWithCallback, createResultAction } from '#core/store/actions';
import type { Operation } from '#core/store/ask';
import { catchUpAfterLoss } from '#core/store/common/changes/lostResponses';
import { restarted, type RequestState } from '#core/store/request';
import { FailedResponse, responseIn, unlessExplained } from '#core/store/responses';
import { select } from '#core/store/saga';
import { settle } from '#core/store/settle';
import type { RootState } from '#core/store/state';
import { askWithBookingToken } from './auth/workers';
import { afterSaleGateway } from './booking/gateway';
import { bookingSelector } from './booking/selectors/record';
import { forOpenBooking } from './dropping';

type SellerFailure = string | Refusal;

// A refusal with a message for the traveller completes with neither data nor error.
export const sellerSignUp = createActionWithCallback<Registration | undefined>()(
  'afterSale/vedereviro/sellerSignUp',
  asPayload<{ bookingNumber: string; data: SellerRegistrationEntry[] }>,
);
export const sellerCancelRegistration = createActionWithCallback<Registration | undefined>()(
  'afterSale/vedereviro/sellerCancelRegistration',
  asPayload<{ bookingNumber: string; data: Withdrawal }>,
);

const createSellerResult = createResultAction<Registration | undefined, SellerFailure>;

export const sellerSignedUp = createSellerResult('afterSale/vedereviro/sellerSignedUp');
export const sellerCanceledRegistration = createSellerResult(
  'afterSale/vedereviro/sellerCanceledRegistration',
);

export const resetVedereviro = createAction('afterSale/vedereviro/reset');

type Responses = { sellerSignUp?: Registration; sellerCancelRegistration?: Registration };
type SellerState = RequestState<Responses> & { data: Responses };

const INITIAL_STATE: SellerState = { data: {} };

const textOf = (failure: SellerFailure) =>
  typeof failure === 'string' ? failure : failure.messageFront;

const keptAs =
  (name: keyof Responses) =>
  ({ data }: SellerState, { payload, error }: ReturnType<typeof sellerSignedUp>): SellerState =>
    error
      ? { status: 'error', error: textOf(payload), data }
      : { status: 'success', data: { ...data, [name]: payload } };

export const vedereviroReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(sellerSignedUp, keptAs('sellerSignUp'));
  builder.addCase(sellerCanceledRegistration, keptAs('sellerCancelRegistration'));
  builder.addCase(resetVedereviro, () => INITIAL_STATE);
  builder.addMatcher(isAnyOf(sellerSignUp, sellerCancelRegistration), restarted);
});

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
const isKept = (travel?: Travel | null) => !travel?.vedereviro?.waitingSlot && !isCancelled(travel);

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
  const response = yield* askWithBookingToken(operation);
  if (response.ok) return response.data;

  // This try or an earlier one may have gone through, or a buyer may have taken the seats.
  yield* catchUpAfterLoss(afterSaleGateway);
  const after = yield* select(bookingSelector);
  if (before && after && !isApplied(before) && isApplied(after)) return { registered };
  throw new FailedResponse(response);
}

const sellerSlice = (state: RootState) => state.afterSale.vedereviro;

export const vedereviroSellerSignUp = (state: RootState) => sellerSlice(state).data.sellerSignUp;

export const vedereviro = {
  actions: { sellerSignUp, sellerCancelRegistration, resetVedereviro },
  selectors: {
    vedereviroErrorMessageSelector: (state: RootState) => sellerSlice(state).error,
    vedereviroIsLoadingSelector: (state: RootState) => sellerSlice(state).status === 'loading',
  },
};
