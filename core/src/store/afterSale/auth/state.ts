import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { LostTicket } from '#core/api/operations/afterSale';
import type { BookingLogin } from '#core/api/operations/tokens';
import type { Token, TokenPair } from '#core/api/records';
import { errorCodes } from '#core/constants/general';
import { asPayload, createActionWithCallback } from '#core/store/actions';
import { tokenRefused } from '#core/store/APIAuth';
import { restarted, type RequestState } from '#core/store/request';
import type { RootState } from '#core/store/state';
import { CRM_TOKEN_PLACEHOLDER } from '#core/store/user/auth/crmToken';
import { logout as customerLogout } from '#core/store/user/auth/state';

export type { BookingLogin, LostTicket };

export const loginByBookingNumberAndEmail = createActionWithCallback()(
  'afterSale/auth/loginByBookingNumberAndEmail',
  asPayload<BookingLogin>,
);
export const loginByDeeplink = createActionWithCallback()(
  'afterSale/auth/loginByDeeplink',
  asPayload<{ encryptedData: string }>,
);
export const loginByBookingNumberAndCrm = createActionWithCallback()(
  'afterSale/auth/loginByBookingNumberAndCrm',
  (bookingNumber: string) => ({ payload: { bookingNumber } }),
);
export const refresh = createAction('afterSale/auth/refresh', (token?: Token) => ({
  payload: { token },
}));
export const logout = createAction('afterSale/auth/logout');

export const dataReceived = createAction(
  'afterSale/auth/dataReceived',
  (pair?: TokenPair, error?: string, errorCode?: number, frontMessage?: string) => ({
    payload: error ?? pair,
    error: { error: error !== undefined, errorCode, frontMessage },
  }),
);

export const resendTicket = createActionWithCallback()(
  'afterSale/auth/resendTicket',
  asPayload<LostTicket>,
);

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
  // Without the customer's cookies, the next request logs in by the number and e-mail of the booking.
  builder.addCase(customerLogout, ({ data }) => {
    if (data?.token.token === CRM_TOKEN_PLACEHOLDER)
      data.token.expirationDate = data.refreshToken.expirationDate = LONG_AGO;
  });
  // The pair stays, so that the next request can still try its refresh token.
  builder.addCase(tokenRefused, ({ data }, { payload }) => {
    if (data?.token.token === payload.token) data.token.expirationDate = LONG_AGO;
  });
  builder.addCase(logout, () => INITIAL_STATE);
  builder.addMatcher(
    isAnyOf(loginByBookingNumberAndEmail, loginByBookingNumberAndCrm, loginByDeeplink),
    restarted,
  );
});

export const rootSelector = (state: RootState) => state.afterSale.auth;

export const authStatusSelector = (state: RootState) => rootSelector(state).status;
export const authErrorSelector = (state: RootState) => rootSelector(state).error;
export const frontMessageErrorSelector = (state: RootState) => rootSelector(state).frontMessage;
export const tokenSelector = (state: RootState) => rootSelector(state).data?.token;
export const refreshTokenSelector = (state: RootState) => rootSelector(state).data?.refreshToken;

export const hasAuthCancelledErrorSelector = (state: RootState) =>
  authErrorSelector(state) === 'CANCEL_ERROR';
export const hasAuthNetworkErrorSelector = (state: RootState) =>
  authErrorSelector(state) === 'NETWORK_ERROR';

/** A booking made by a tour operator, or for a group. */
export const notAvailableForToOrGroupSelector = (state: RootState) =>
  rootSelector(state).errorCode === errorCodes.UNAUTHORIZED;

/**
 * The number and e-mail of the open booking. They give it a new session when its own has ended, or
 * when it was opened offline and never had one. Undefined after the back end has refused a login.
 */
export function repeatableLoginSelector(state: RootState): BookingLogin | undefined {
  const { bookingNumber, customer } = state.afterSale.booking.data ?? {};
  if (!bookingNumber || !customer?.email || authErrorSelector(state) === 'CLIENT_ERROR')
    return undefined;
  return { bookingNumber, email: customer.email };
}

export const auth = {
  actions: {
    loginByBookingNumberAndEmail,
    loginByDeeplink,
    loginByBookingNumberAndCrm,
    refresh,
    logout,
    resendTicket,
  },
  selectors: {
    authStatusSelector,
    authErrorSelector,
    frontMessageErrorSelector,
    tokenSelector,
    hasAuthCancelledErrorSelector,
    hasAuthNetworkErrorSelector,
    notAvailableForToOrGroupSelector,
  },
};
