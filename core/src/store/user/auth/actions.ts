import { createAction, isAnyOf } from '@reduxjs/toolkit';
import type { Optins } from '../../../api/bodies';
import type { PasswordLogin } from '../../../api/operations/tokens';
import type { Token, TokenPair, UserAccount } from '../../../api/records';
import { asPayload, createActionWithCallback } from '../../actions';

export type { PasswordLogin };

/** `code` comes from the page of the single sign-on, the choices from its terms. */
export type SingleSignOnLogin = {
  code: string;
  email: string;
  optinChoices?: Partial<Optins> & { acceptationCGU?: boolean };
};

export type LoginValues = PasswordLogin | SingleSignOnLogin;

export type ShortSessionStatus = 'nearlyExpired' | 'expired';

/** Ends with null when the account must first move to the single sign-on. */
export const login = createActionWithCallback<UserAccount | null>()(
  'user/auth/login',
  asPayload<LoginValues>,
);
export const refreshAccountDataWithCookiesOrLogout = createActionWithCallback()(
  'user/auth/refreshAccountDataWithCookiesOrLogout',
);
export const fetchNewTokenOrLogout = createAction('user/auth/fetchNewTokenOrLogout');

/** Clears the customer's data at once. `loggedOut` follows when the back end has responded. */
export const logout = createActionWithCallback()('user/auth/logout');
export const loggedOut = createAction('user/auth/loggedOut');
/**
 * The session is still valid between the two actions, so data fetched meanwhile must be cleared
 * too.
 */
export const isLogoutStep = isAnyOf(logout, loggedOut);
export const resetAuth = createAction('user/auth/resetAuth');

export const setAuthData = createAction(
  'user/auth/setAuthData',
  (pair: TokenPair | undefined, rememberMe?: boolean, error?: string) => ({
    payload: error ?? { ...pair, rememberMe },
    error: error !== undefined,
  }),
);
export const setAuthenticated = createAction<boolean>('user/auth/setAuthenticated');
export const setResumeSaleTunnel = createAction<boolean>('user/auth/setResumeSaleTunnel');

export const refreshTokenAndRememberMe = createAction('user/auth/refreshTokenAndRememberMe');
export const checkShortSession = createAction('user/auth/checkShortSession');
export const extendShortSession = createAction('user/auth/extendShortSession');
export const setLastActivityTimestmap = createAction<number>('user/auth/setLastActivityTimestmap');
export const setShortSessionStatus = createAction<ShortSessionStatus | undefined>(
  'user/auth/setShortSessionStatus',
);

export const refresh = createAction(
  'user/auth-refresh/refresh',
  (token: Token | undefined, rememberMe?: boolean) => ({ payload: { token, rememberMe } }),
);
export const tokenRefreshRequestCompleted = createAction(
  'user/auth-refresh/tokenRefreshRequestCompleted',
);
