// Keeps a session alive, and restores it at startup.
import { delay, put } from 'redux-saga/effects';
import { fateOfResponse, getApi } from '#core/api';
import type { Token } from '#core/api/records';
import type { Cause } from '#core/api/response';
import { WARNING_SESSION_EXPIRY_MS } from '#core/constants/general';
import { askAtStartup, isTokenValid } from '#core/store/APIAuth';
import { call, select, unless } from '#core/store/saga';
import { backEndNow, now } from '#core/utils/time/clock';
import { getAccountData } from '../account/state';
import { fromApiResponseToCrmToken, startRefresh, waitForRefresh } from './crmToken';
import { dropSession, sessionQueue } from './logout';
import {
  extendShortSession,
  fetchNewTokenOrLogout,
  hasTokenSelector,
  isAuthenticatedSelector,
  lastActivityTimestmapSelector,
  login,
  logout,
  mustEndSessionSelector,
  refresh,
  rememberMeSelector,
  setAuthData,
  setLastActivityTimestmap,
  setShortSessionStatus,
  tokenExpirySelector,
  tokenRefreshRequestCompleted,
} from './state';

export function* refreshCrmTokenSaga({ payload }: ReturnType<typeof refresh>) {
  const { token, rememberMe } = payload;
  let cause: Cause | undefined = 'connection';
  try {
    if (!isTokenValid(token)) {
      console.warn('Refresh token expired, attempting to fetch a new token or loging out');
      yield put(fetchNewTokenOrLogout());
    }
    cause = yield* sessionQueue.inTurn(() => renewSession(token, rememberMe));
  } finally {
    yield put(tokenRefreshRequestCompleted(cause));
  }
}

/** Returns why the renewal failed, if it did. */
function* renewSession(token?: Token, rememberMe?: boolean) {
  if (!(yield* select(hasTokenSelector))) return 'session';
  const response = yield* call(getApi().refreshCrmToken, token, !!rememberMe);

  // The customer may have logged out meanwhile.
  if (!(yield* select(hasTokenSelector))) return 'session';
  const session = response.ok ? response.data : undefined;
  yield put(
    session ? setAuthData(fromApiResponseToCrmToken(session), rememberMe) : fetchNewTokenOrLogout(),
  );
  return session ? undefined : fateOfResponse(response).cause;
}

export function* refreshTokenAndRememberMeSaga() {
  // A refresh that is already running would ignore the customer's choice.
  yield* waitForRefresh();
  yield* startRefresh(true);
}

/** Offline, "stay connected" fails. A warning that returned at once could never be closed. */
const WARNING_PAUSE_MS = 60_000;

export function* shortSessionSaga(action: unknown) {
  const previousExpiry = yield* select(tokenExpirySelector);
  if (!previousExpiry || (yield* select(rememberMeSelector))) return;

  const isActive = extendShortSession.match(action);
  const lastActivity = isActive ? undefined : yield* select(lastActivityTimestmapSelector);
  if (isActive) yield* startRefresh(false);
  yield put(setLastActivityTimestmap(lastActivity ?? now().getTime()));
  yield put(setShortSessionStatus());

  yield* waitForRefresh();
  const expiry = yield* select(tokenExpirySelector);
  if (!expiry) return;

  const end = Date.parse(expiry);
  const hasRefreshFailed = isActive && expiry === previousExpiry;
  if (hasRefreshFailed) yield* waitUntil(Math.min(backEndNow().getTime() + WARNING_PAUSE_MS, end));

  yield* waitUntil(end - WARNING_SESSION_EXPIRY_MS);
  yield put(setShortSessionStatus('nearlyExpired'));
  yield* waitUntil(end);
  if (!(yield* select(rememberMeSelector))) yield put(setShortSessionStatus('expired'));
}

/** A timer set further ahead fires at once. */
const LONGEST_TIMER_MS = 2 ** 31 - 1;

function* waitUntil(time: number) {
  const ms = time - backEndNow().getTime();
  if (ms > 0) yield delay(Math.min(ms, LONGEST_TIMER_MS));
}

export function* fetchNewTokenOrLogoutSaga() {
  const session = yield* sessionInCookies();
  if (session && !isTokenValid(fromApiResponseToCrmToken(session).refreshToken))
    yield* dropSession();
}

export function* refreshAccountDataWithCookiesOrLogoutSaga() {
  if (yield* select(mustEndSessionSelector)) {
    yield* dropSession();
    return;
  }

  const session = yield* sessionInCookies();
  if (!session) return;

  if (!session.refreshTokenExpirationDate) {
    if (yield* select(isAuthenticatedSelector)) yield* dropSession();
  } else {
    const rememberMe = (yield* select(rememberMeSelector)) ?? session.rememberMe;
    yield put(setAuthData(fromApiResponseToCrmToken(session), rememberMe));
    yield put(getAccountData());
  }
}

export function* isSessionOver() {
  const session = yield* sessionInCookies();
  return !!session && !session.refreshTokenExpirationDate;
}

/** Undefined if the back end does not say, or if a login or logout happened meanwhile. */
function* sessionInCookies() {
  const asking = sessionQueue.inTurn(() => askAtStartup(getApi().getCrmTokenInfo));
  const ended = yield* unless([login, logout], asking);
  return ended?.value.ok ? ended.value.data : undefined;
}
