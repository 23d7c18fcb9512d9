import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { TokenPair } from '../../../api/records';
import { restarted, type RequestState } from '../../request';
import * as actions from './actions';

/** The tokens are in cookies. These are only their expiry dates. */
export interface Session extends Partial<TokenPair> {
  rememberMe?: boolean;
  isAuthenticated?: boolean;
  /** From `logout` until `loggedOut`. */
  isLoggingOut?: boolean;
  shortSessionStatus?: actions.ShortSessionStatus;
  lastActivityTimestmap?: number;
  shouldResumeSaleTunnel?: boolean;
}

export type AuthState = RequestState<Session> & { wasDisconnected: boolean };

export const INITIAL_STATE: AuthState = { wasDisconnected: false };

const withData = (state: AuthState, change: Session) => ({
  ...state,
  data: { ...state.data, ...change },
});

export const authReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(actions.login, restarted);
  builder.addCase(actions.setAuthData, (state, { payload }) =>
    typeof payload === 'string'
      ? { ...state, status: 'error', error: payload, data: undefined }
      : { ...withData(state, payload), status: 'success', error: undefined },
  );
  builder.addCase(actions.setAuthenticated, (state, { payload: isAuthenticated }) => ({
    ...withData(state, { isAuthenticated }),
    wasDisconnected: state.wasDisconnected && !isAuthenticated,
  }));
  builder.addCase(actions.setShortSessionStatus, (state, { payload }) =>
    state.data ? withData(state, { shortSessionStatus: payload }) : state,
  );
  builder.addCase(actions.setLastActivityTimestmap, (state, { payload }) =>
    state.data ? withData(state, { lastActivityTimestmap: payload }) : state,
  );
  builder.addCase(actions.setResumeSaleTunnel, (state, { payload }) =>
    withData(state, { shouldResumeSaleTunnel: payload }),
  );
  // The screens do not wait for the back end to confirm it.
  builder.addCase(actions.logout, state =>
    withData(state, { isAuthenticated: false, isLoggingOut: true }),
  );
  builder.addCase(actions.loggedOut, () => ({ wasDisconnected: true }));
  builder.addCase(actions.resetAuth, () => INITIAL_STATE);
});

export const authRefreshReducer = createReducer<{ refreshStatus?: 'loading' }>({}, builder => {
  builder.addCase(actions.refresh, () => ({ refreshStatus: 'loading' }));
  builder.addCase(actions.tokenRefreshRequestCompleted, () => ({}));
});

/** Holds a copy of the session for as long as the customer wants to be remembered. */
export const persistentStoreReducer = createReducer<{ userAuth?: Session }>({}, builder => {
  builder.addCase(actions.setAuthData, (_, { payload }) =>
    typeof payload !== 'string' && payload.rememberMe ? { userAuth: payload } : {},
  );
  builder.addMatcher(isAnyOf(actions.loggedOut, actions.resetAuth), () => ({}));
});
