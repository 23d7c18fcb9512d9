// Keeps a session alive, and restores it at startup.
import { delay, put } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { Token } from '#core/api/records';
import { WARNING_SESSION_EXPIRY_MS } from '#core/constants/general';
import { ensureToken, isTokenValid } from '#core/store/APIAuth';
import { ensureLocale } from '#core/store/locale';
import { call, select, unless } from '#core/store/saga';
import { backEndNow, now } from '#core/utils/time/clock';
import { getAccountData } from '../account/state';
import { fromApiResponseToCrmToken, startRefresh, waitForRefresh } from './crmToken';
import { sessionQueue } from './logout';
import * as actions from './state';
import * as selectors from './state';

export function* refreshCrmTokenSaga({ payload }: ReturnType<typeof actions.refresh>) {
  const { token, rememberMe } = payload;
  try {
    if (!isTokenValid(token)) {
      console.warn('Refresh token expired, attempting to fetch a new token or loging out');
      yield put(actions.fetchNewTokenOrLogout());
    }
    yield* sessionQueue.inTurn(() => renewSession(token, rememberMe));
  } finally {
    yield put(actions.tokenRefreshRequestCompleted());
  }
}

function* renewSession(token?: Token, rememberMe?: boolean) {
  if (!(yield* select(selectors.hasTokenSelector))) return;
  const response = yield* call(getApi().refreshCrmToken, token, !!rememberMe);

  // The customer may have logged out meanwhile.
  if (!(yield* select(selectors.hasTokenSelector))) return;
  yield put(
    response.ok && response.data
      ? actions.setAuthData(fromApiResponseToCrmToken(response.data), rememberMe)
      : actions.fetchNewTokenOrLogout(),
  );
}

export function* refreshTokenAndRememberMeSaga() {
  // A refresh that is already running would ignore the customer's choice.
  yield* waitForRefresh();
  yield* startRefresh(true);
}

/** Offline, "stay connected" fails. A warning that returned at once could never be closed. */
const WARNING_PAUSE_MS = 60_000;

export function* shortSessionSaga(action: unknown) {
  const previousExpiry = yield* select(selectors.tokenExpirySelector);
  if (!previousExpiry || (yield* select(selectors.rememberMeSelector))) return;

  const isActive = actions.extendShortSession.match(action);
  const lastActivity = isActive
    ? undefined
    : yield* select(selectors.lastActivityTimestmapSelector);
  if (isActive) yield* startRefresh(false);
  yield put(actions.setLastActivityTimestmap(lastActivity ?? now().getTime()));
  yield put(actions.setShortSessionStatus());

  yield* waitForRefresh();
  const expiry = yield* select(selectors.tokenExpirySelector);
  if (!expiry) return;

  const end = Date.parse(expiry);
  const hasRefreshFailed = isActive && expiry === previousExpiry;
  if (hasRefreshFailed) yield* waitUntil(Math.min(backEndNow().getTime() + WARNING_PAUSE_MS, end));

  yield* waitUntil(end - WARNING_SESSION_EXPIRY_MS);
  yield put(actions.setShortSessionStatus('nearlyExpired'));
  yield* waitUntil(end);
  if (!(yield* select(selectors.rememberMeSelector)))
    yield put(actions.setShortSessionStatus('expired'));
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
    yield put(actions.logoutByApp());
}

export function* refreshAccountDataWithCookiesOrLogoutSaga() {
  if (yield* select(selectors.mustEndSessionSelector)) {
    yield put(actions.logoutByApp());
    return;
  }

  const session = yield* sessionInCookies();
  if (!session) return;

  if (!session.refreshTokenExpirationDate) {
    if (yield* select(selectors.isAuthenticatedSelector)) yield put(actions.logoutByApp());
  } else {
    const rememberMe = (yield* select(selectors.rememberMeSelector)) ?? session.rememberMe;
    yield put(actions.setAuthData(fromApiResponseToCrmToken(session), rememberMe));
    yield put(getAccountData());
  }
}

/** Undefined if the back end does not say, or if a login or logout happened meanwhile. */
function* sessionInCookies() {
  const token = yield* ensureToken();
  const language = yield* ensureLocale();

  const asking = sessionQueue.inTurn(() => call(getApi().getCrmTokenInfo, token, language));
  const ended = yield* unless([actions.login, actions.logout], asking);
  return ended?.value.ok ? ended.value.data : undefined;
}
