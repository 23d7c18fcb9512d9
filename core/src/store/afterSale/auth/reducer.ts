import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { TokenPair } from '../../../api/records';
import { restarted, type RequestState } from '../../request';
import {
  dataReceived,
  loginByBookingNumberAndEmail,
  loginByDeeplink,
  logout,
  refresh,
} from './actions';

interface AuthState extends RequestState<TokenPair> {
  /** The back end's code; after a link, the HTTP status. */
  errorCode?: number;
  frontMessage?: string;
}

export const INITIAL_STATE: AuthState = {};

export const authReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(refresh, state => ({ ...restarted(state), data: undefined }));
  builder.addCase(dataReceived, (state, { payload, error: { errorCode, frontMessage } }) =>
    typeof payload === 'string'
      ? { status: 'error', error: payload, errorCode, frontMessage }
      : { ...state, status: 'success', error: undefined, data: payload },
  );
  builder.addCase(logout, () => INITIAL_STATE);
  builder.addMatcher(isAnyOf(loginByBookingNumberAndEmail, loginByDeeplink), restarted);
});
