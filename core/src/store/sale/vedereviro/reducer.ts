import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { Service, VedereviroAssignment } from '../../../api/records';
import { loading, restarted, type RequestState } from '../../request';
import { selectService } from '../userSelection';
import * as actions from './actions';

interface Resale {
  /** The train of the seats that are offered. */
  journeySearchServices?: Service;
  preOrder?: actions.WaitingSlot;
  assignSellers?: VedereviroAssignment;
  sellerToken?: string;
  matchingId?: string;
}

type VedereviroState = RequestState<Resale> & { data: Resale; hasDeclineFailed?: boolean };

export const INITIAL_STATE: VedereviroState = { data: {} };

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
  builder.addCase(actions.preOrdered, (state, { payload, error }) =>
    error ? failed(state, error.message) : succeeded(state, { preOrder: payload }),
  );
  builder.addCase(actions.assignedSellers, (state, { payload, error }) => {
    if (error) return failed(state, error);

    const { data, sellerToken, matchingId } = payload;
    const isWhole = data && sellerToken && matchingId;
    return isWhole ? offered({ assignSellers: data, sellerToken, matchingId }) : succeeded(state);
  });
  builder.addCase(actions.assignedDirectSellers, (state, { payload, error }) =>
    error ? failed(state, payload) : offered({ assignSellers: payload }),
  );
  builder.addCase(actions.fetchedJourney, (state, { payload, error }) =>
    error ? failed(state, payload) : succeeded(state, { journeySearchServices: payload[0] }),
  );
  builder.addCase(actions.declineMatching, () => loading(INITIAL_STATE));
  builder.addCase(actions.declinedMatching, (state, { payload, error }) =>
    error ? { ...failed(state, payload), hasDeclineFailed: true } : succeeded(state),
  );
  builder.addCase(actions.resetVedereviro, () => INITIAL_STATE);
  builder.addCase(selectService, (state, { payload: { direction, service } }) => {
    // The back end refuses to book another train with the match of this one.
    const train = state.data.journeySearchServices;
    return direction === 'outbound' && train && train.id !== service?.id ? INITIAL_STATE : state;
  });
  builder.addMatcher(
    isAnyOf(
      actions.preOrder,
      actions.assignSellers,
      actions.assignDirectSellers,
      actions.fetchJourney,
    ),
    restarted,
  );
});
