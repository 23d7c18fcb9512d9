import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { TokenPair } from '../../../api/records';
import { tokenRefused } from '../../APIAuth/actions';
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

const LONG_AGO = '1970-01-01T00:00:00Z';

export const INITIAL_STATE: AuthState = {};

export const authReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(refresh, state => ({ ...restarted(state), data: undefined }));
  builder.addCase(dataReceived, (state, { payload, error: { errorCode, frontMessage } }) =>
    typeof payload === 'string'
      ? { status: 'error', error: payload, errorCode, frontMessage }
      : { ...state, status: 'success', error: undefined, data: payload },
  );
  // The pair stays, so that the next request can still try its refresh token.
  builder.addCase(tokenRefused, ({ data }, { payload }) => {
    if (data?.token.token === payload.token) data.token.expirationDate = LONG_AGO;
  });
  builder.addCase(logout, () => INITIAL_STATE);
  builder.addMatcher(isAnyOf(loginByBookingNumberAndEmail, loginByDeeplink), restarted);
});
