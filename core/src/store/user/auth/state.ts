import { createAction, createReducer, isAnyOf, type Action } from '@reduxjs/toolkit';
import type { Optins } from '#core/api/bodies';
import type { PasswordLogin } from '#core/api/operations/tokens';
import type { Token, TokenPair, UserAccount } from '#core/api/records';
import type { Cause } from '#core/api/response';
import { asPayload, createActionWithCallback } from '#core/store/actions';
import { restarted, type RequestState } from '#core/store/request';
import type { RootState } from '#core/store/state';

export type { PasswordLogin };

/** `code` comes from the page of the single sign-on, the choices from its terms. */
export type SingleSignOnLogin = {
  code: string;
  email: string;
  optinChoices?: Partial<Optins> & { acceptationCGU?: boolean };
};

export type LoginValues = PasswordLogin | SingleSignOnLogin;

/** The failure of a login whose credentials are wrong. Any other has another cause. */
export const REFUSED_LOGIN = 'CLIENT_ERROR';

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
export const logout = createActionWithCallback()<
  [],
  { payload?: { isByApp: true; keepsPages: boolean } }
>('user/auth/logout');
/**
 * For a session that has ended by itself: what a guest has stored on the device stays. If the same
 * person is still there, a sale and an open booking go on for a guest.
 */
export const logoutByApp = (keepsPages = false): ReturnType<typeof logout> => ({
  ...logout(),
  payload: { isByApp: true, keepsPages },
});
export const emptiesPages = (action: Action): action is ReturnType<typeof logout> =>
  logout.match(action) && !action.payload?.keepsPages;
export const loggedOut = createAction('user/auth/loggedOut');
/** The cookies hold no session any more. */
export const endedSession = createAction('user/auth/endedSession');
/** Forgets the customer without a logout, as when the login screen opens. */
export const resetAuth = createAction('user/auth/resetAuth');

/** From here on, nothing of the customer's may show. */
export const hasLeft = isAnyOf(logout, resetAuth);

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
/** Takes why the renewal failed, if it did. */
export const tokenRefreshRequestCompleted = createAction<Cause | undefined>(
  'user/auth-refresh/tokenRefreshRequestCompleted',
);

/** The tokens are in cookies. These are only their expiry dates. */
export interface Session extends Partial<TokenPair> {
  rememberMe?: boolean;
  isAuthenticated?: boolean;
  shortSessionStatus?: ShortSessionStatus;
  lastActivityTimestmap?: number;
  shouldResumeSaleTunnel?: boolean;
}

export type AuthState = RequestState<Session> & {
  wasDisconnected: boolean;
  /**
   * The cookies may hold a session that nobody wants: after a logout, and until a login has
   * succeeded. The next start ends it, if nothing has before.
   */
  mustEndSession?: boolean;
};

const INITIAL_STATE: AuthState = { wasDisconnected: false };

const withData = (state: AuthState, change: Session) => ({
  ...state,
  data: { ...state.data, ...change },
});

export const authReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(login, state => ({ ...restarted(state), mustEndSession: true }));
  builder.addCase(setAuthData, (state, { payload }) =>
    typeof payload === 'string'
      ? { ...state, status: 'error', error: payload, data: undefined }
      : { ...withData(state, payload), status: 'success', error: undefined },
  );
  builder.addCase(setAuthenticated, (state, { payload: isAuthenticated }) => ({
    ...withData(state, { isAuthenticated }),
    wasDisconnected: state.wasDisconnected && !isAuthenticated,
    mustEndSession: state.mustEndSession && !isAuthenticated,
  }));
  builder.addCase(setShortSessionStatus, (state, { payload }) =>
    state.data ? withData(state, { shortSessionStatus: payload }) : state,
  );
  builder.addCase(setLastActivityTimestmap, (state, { payload }) =>
    state.data ? withData(state, { lastActivityTimestmap: payload }) : state,
  );
  builder.addCase(setResumeSaleTunnel, (state, { payload }) =>
    withData(state, { shouldResumeSaleTunnel: payload }),
  );
  builder.addCase(logout, ({ wasDisconnected }) => ({ wasDisconnected, mustEndSession: true }));
  // By now the next customer may be logging in.
  builder.addCase(loggedOut, state => ({ ...state, wasDisconnected: true }));
  builder.addCase(endedSession, state =>
    state.status === 'loading' ? state : { ...state, mustEndSession: false },
  );
  builder.addCase(resetAuth, ({ mustEndSession, data }) => ({
    ...INITIAL_STATE,
    mustEndSession: mustEndSession || !!data?.token,
  }));
});

export const authRefreshReducer = createReducer<{ refreshStatus?: 'loading' }>({}, builder => {
  builder.addCase(refresh, () => ({ refreshStatus: 'loading' }));
  builder.addCase(tokenRefreshRequestCompleted, () => ({}));
});

/** Holds a copy of the session for as long as the customer wants to be remembered. */
export const persistentStoreReducer = createReducer<{ userAuth?: Session }>({}, builder => {
  builder.addCase(setAuthData, (_, { payload }) =>
    typeof payload !== 'string' && payload.rememberMe ? { userAuth: payload } : {},
  );
  builder.addMatcher(hasLeft, () => ({}));
});

const authSlice = (state: RootState) => state.user.auth;

const heldOrRemembered =
  <Key extends keyof Session>(key: Key) =>
  (state: RootState) =>
    authSlice(state).data?.[key] ?? state.persistentStore.userAuth?.[key];

const isShortSession = (status: ShortSessionStatus) => (state: RootState) =>
  authSlice(state).data?.shortSessionStatus === status &&
  !!isAuthenticatedSelector(state) &&
  !rememberMeSelector(state);

export const isAuthenticatedSelector = (state: RootState) => authSlice(state).data?.isAuthenticated;
export const mustEndSessionSelector = (state: RootState) => !!authSlice(state).mustEndSession;

export const tokenSelector = heldOrRemembered('token');
export const refreshTokenSelector = heldOrRemembered('refreshToken');
export const rememberMeSelector = heldOrRemembered('rememberMe');
export const tokenExpirySelector = (state: RootState) => tokenSelector(state)?.expirationDate;
export const hasTokenSelector = (state: RootState) => !!tokenExpirySelector(state);

const isSessionNearlyExpiredSelector = isShortSession('nearlyExpired');
const expiryLogoutSelector = isShortSession('expired');

export const lastActivityTimestmapSelector = (state: RootState) =>
  authSlice(state).data?.lastActivityTimestmap;
export const authRefreshStatusSelector = (state: RootState) => state.user.authRefresh.refreshStatus;

export const auth = {
  actions: {
    login,
    refreshAccountDataWithCookiesOrLogout,
    logout,
    logoutByApp,
    resetAuth,
    setAuthenticated,
    setResumeSaleTunnel,
    refreshTokenAndRememberMe,
    checkShortSession,
    extendShortSession,
  },
  selectors: {
    authStatusSelector: (state: RootState) => authSlice(state).status,
    authErrorSelector: (state: RootState) => authSlice(state).error,
    isLoginRefusedSelector: (state: RootState) => authSlice(state).error === REFUSED_LOGIN,
    wasDisconnectedSelector: (state: RootState) => authSlice(state).wasDisconnected,
    isAuthenticatedSelector,
    rememberMeSelector,
    tokenExpirySelector,
    hasTokenSelector,
    isSessionNearlyExpiredSelector,
    expiryLogoutSelector,
    getResumeSaleTunnelSelector: (state: RootState) =>
      authSlice(state).data?.shouldResumeSaleTunnel,
  },
};
