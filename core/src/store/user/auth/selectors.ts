import type { RootState } from '../../state';
import { persistentUserAuthSelector, userSelector } from '../slices';
import type { ShortSessionStatus } from './actions';
import type { Session } from './reducer';

const auth = (state: RootState) => userSelector(state).auth;

const heldOrRemembered =
  <Key extends keyof Session>(key: Key) =>
  (state: RootState) =>
    auth(state).data?.[key] ?? persistentUserAuthSelector(state)?.[key];

const isShortSession = (status: ShortSessionStatus) => (state: RootState) =>
  auth(state).data?.shortSessionStatus === status &&
  !!isAuthenticatedSelector(state) &&
  !rememberMeSelector(state);

export const authStatusSelector = (state: RootState) => auth(state).status;
export const authErrorSelector = (state: RootState) => auth(state).error;
export const wasDisconnectedSelector = (state: RootState) => auth(state).wasDisconnected;
export const isAuthenticatedSelector = (state: RootState) => auth(state).data?.isAuthenticated;
export const isLoggingOutSelector = (state: RootState) => !!auth(state).data?.isLoggingOut;

export const tokenSelector = heldOrRemembered('token');
export const refreshTokenSelector = heldOrRemembered('refreshToken');
export const rememberMeSelector = heldOrRemembered('rememberMe');
export const tokenExpirySelector = (state: RootState) => tokenSelector(state)?.expirationDate;
export const hasTokenSelector = (state: RootState) => !!tokenExpirySelector(state);

export const isSessionNearlyExpiredSelector = isShortSession('nearlyExpired');
export const expiryLogoutSelector = isShortSession('expired');

export const lastActivityTimestmapSelector = (state: RootState) =>
  auth(state).data?.lastActivityTimestmap;
export const getResumeSaleTunnelSelector = (state: RootState) =>
  auth(state).data?.shouldResumeSaleTunnel;
export const authRefreshStatusSelector = (state: RootState) =>
  userSelector(state).authRefresh.refreshStatus;
