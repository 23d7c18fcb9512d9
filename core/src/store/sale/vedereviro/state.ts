import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { JourneysQuery, Service, VedereviroAssignment, WantedSeats } from '#core/api/types';
import { getBookingRecap } from '#core/booking/cart/bookingRecap';
import { asPayload, createActionWithCallback, createResultAction } from '#core/store/actions';
import { loading, restarted, type RequestState } from '#core/store/request';
import { createSelector } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { stationsSelector } from '#core/store/stations/selectors';
import { selectService } from '../userSelection';

/** One proposal of sellers to a buyer. A direct offer has no token. */
export interface VedereviroMatch {
  matchingId: string;
  token?: string;
}

export type VedereviroPreOrder = WantedSeats & { email: string };

/** The buyer's rank on the waiting list. */
type WaitingSlot = { waitingSlot: number };

export const preOrder = createActionWithCallback<WaitingSlot>()(
  'sale/vedereviro/preOrder',
  asPayload<VedereviroPreOrder>,
);
/** Its failure is the text that the sign-up form shows, where there is one. */
export const preOrdered = createAction(
  'sale/vedereviro/preOrdered',
  (data?: WaitingSlot, failure?: { message?: string }) => ({ payload: data, error: failure }),
);

export const assignSellers = createActionWithCallback<VedereviroAssignment>()(
  'sale/vedereviro/assignSellers',
  asPayload<VedereviroMatch>,
);
export const assignedSellers = createAction(
  'sale/vedereviro/assignedSellers',
  (data?: VedereviroAssignment, sellerToken?: string, matchingId?: string, failure?: string) => ({
    payload: { data, sellerToken, matchingId },
    error: failure,
  }),
);

export const assignDirectSellers = createActionWithCallback<VedereviroAssignment>()(
  'sale/vedereviro/assignDirectSellers',
  asPayload<WantedSeats>,
);
export const assignedDirectSellers = createResultAction<VedereviroAssignment>(
  'sale/vedereviro/assignedDirectSellers',
);

/** Takes the number of the booking that holds the seats, if the buyer has accepted them before. */
export const declineMatching = createActionWithCallback<object>()(
  'sale/vedereviro/declineMatching',
  asPayload<VedereviroMatch & { bookingNumber?: string }>,
);
export const declinedMatching = createResultAction<boolean>('sale/vedereviro/declinedMatching');

export const fetchJourney = createActionWithCallback()(
  'vedereviro/journeySearch/fetch',
  ({ params }: { params: JourneysQuery }) => ({ payload: params }),
);
export const fetchedJourney = createResultAction<Service[]>('vedereviro/journeySearch/fetched');

export const resetVedereviro = createAction('sale/vedereviro/reset');

interface Resale {
  /** The train of the seats that are offered. */
  journeySearchServices?: Service;
  preOrder?: WaitingSlot;
  assignSellers?: VedereviroAssignment;
  sellerToken?: string;
  matchingId?: string;
}

type VedereviroState = RequestState<Resale> & { data: Resale; hasDeclineFailed?: boolean };

const INITIAL_STATE: VedereviroState = { data: {} };

const failed = (state: VedereviroState, error?: string): VedereviroState => ({
  ...state,
  status: 'error',
  error,
});

const succeeded = (state: VedereviroState, found?: Resale): VedereviroState => ({
  status: 'success',
  data: { ...state.data, ...found },
});

/** Clear any earlier offer, or its train would be shown and its match booked. */
const offered = (offer: Resale) => succeeded(INITIAL_STATE, offer);

export const vedereviroReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(preOrdered, (state, { payload, error }) =>
    error ? failed(state, error.message) : succeeded(state, { preOrder: payload }),
  );
  builder.addCase(assignedSellers, (state, { payload, error }) => {
    if (error) return failed(state, error);

    const { data, sellerToken, matchingId } = payload;
    const isWhole = data && sellerToken && matchingId;
    return isWhole ? offered({ assignSellers: data, sellerToken, matchingId }) : succeeded(state);
  });
  builder.addCase(assignedDirectSellers, (state, { payload, error }) =>
    error ? failed(state, payload) : offered({ assignSellers: payload }),
  );
  builder.addCase(fetchedJourney, (state, { payload, error }) =>
    error ? failed(state, payload) : succeeded(state, { journeySearchServices: payload[0] }),
  );
  builder.addCase(declineMatching, () => loading(INITIAL_STATE));
  builder.addCase(declinedMatching, (state, { payload, error }) =>
    error ? { ...failed(state, payload), hasDeclineFailed: true } : succeeded(state),
  );
  builder.addCase(resetVedereviro, () => INITIAL_STATE);
  builder.addCase(selectService, (state, { payload: { direction, service } }) => {
    // The back end refuses to book another train with the match of this one.
    const train = state.data.journeySearchServices;
    return direction === 'outbound' && train && train.id !== service?.id ? INITIAL_STATE : state;
  });
  builder.addMatcher(
    isAnyOf(preOrder, assignSellers, assignDirectSellers, fetchJourney),
    restarted,
  );
});

export const vedereviroSlice = (state: RootState) => state.sale.vedereviro;

export const vedereviroSellerTokenSelector = (state: RootState) =>
  vedereviroSlice(state).data.sellerToken;

export const vedereviroAssignSellersMatchingIdSelector = (state: RootState) =>
  vedereviroSlice(state).data.assignSellers?.journeySearchInput?.vedereviroMatchingId;

const vedereviroAssignSellersDataSelector = (state: RootState) =>
  vedereviroSlice(state).data.assignSellers;

const vedereviroJourneySearchServiceSelector = (state: RootState) =>
  vedereviroSlice(state).data.journeySearchServices;

const vedereviroBookingRecapSelector = createSelector(
  vedereviroJourneySearchServiceSelector,
  vedereviroAssignSellersDataSelector,
  stationsSelector,
  (service, assignment, stations) => {
    const offer = service?.packages?.[0];
    return service && offer && assignment && getBookingRecap(service, offer, assignment, stations);
  },
);

/** The request fields that tell the back end that a new booking uses resold seats. */
export function resaleMatchSelector(state: RootState): VedereviroMatch | undefined {
  const { matchingId } = vedereviroSlice(state).data;
  const token = vedereviroSellerTokenSelector(state);
  if (matchingId && token) return { matchingId, token };

  const directId = vedereviroAssignSellersMatchingIdSelector(state);
  return directId ? { matchingId: directId } : undefined;
}

/** The match for whose seats options are offered. */
export const optionsMatchingIdSelector = (state: RootState) =>
  (vedereviroSellerTokenSelector(state) && vedereviroSlice(state).data.assignSellers?.matchingId) ||
  vedereviroAssignSellersMatchingIdSelector(state);

export const vedereviro = {
  actions: {
    preOrder,
    assignSellers,
    assignDirectSellers,
    declineMatching,
    declinedMatching,
    fetchJourney,
    resetVedereviro,
  },
  selectors: {
    vedereviroErrorMessageSelector: (state: RootState) => vedereviroSlice(state).error,
    vedereviroIsLoadingSelector: (state: RootState) => vedereviroSlice(state).status === 'loading',
    vedereviroHasDeclineFailedSelector: (state: RootState) =>
      !!vedereviroSlice(state).hasDeclineFailed,
    vedereviroAssignSellersDataSelector,
    vedereviroMatchingIdSelector: (state: RootState) => vedereviroSlice(state).data.matchingId,
    vedereviroJourneySearchServiceSelector,
    vedereviroBookingRecapSelector,
  },
};
