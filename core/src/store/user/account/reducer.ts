import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { UserAccount } from '../../../api/records';
import { restarted, settled, type RequestState } from '../../request';
import { isLogoutStep } from '../auth/actions';
import * as actions from './actions';

export const INITIAL_STATE: RequestState<UserAccount> = {};

const isRequest = isAnyOf(
  actions.getAccountData,
  actions.updateUserInformation,
  actions.updatePassword,
  actions.updateTemporaryPassword,
  actions.updateFavouriteOrigin,
  actions.deleteFavouriteOrigin,
  actions.addFavouriteJourney,
  actions.updateFavouriteJourney,
  actions.deleteFavouriteJourney,
  actions.addFavouritePassenger,
  actions.updateFavouritePassenger,
  actions.deleteFavouritePassenger,
  actions.addFavouriteCard,
  actions.removeFavouriteCard,
  actions.deleteAccount,
);

export const accountReducer = createReducer(INITIAL_STATE, builder => {
  // A failure drops the account, unless the response was ok and only its body unusable.
  builder.addCase(actions.setAccountData, (state, result) =>
    settled(result.payload === 'UNKNOWN_ERROR' ? state : INITIAL_STATE, result),
  );
  builder.addCase(actions.setError, (state, { payload }) => ({
    ...state,
    status: 'error',
    error: payload,
  }));
  builder.addCase(actions.setStatus, (state, { payload }) => ({ ...state, status: payload }));
  builder.addMatcher(isLogoutStep, () => INITIAL_STATE);
  builder.addMatcher(isRequest, restarted);
});
