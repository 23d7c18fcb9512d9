import { delay, put, race } from 'redux-saga/effects';
import { getApi } from '#core/api';
import { createQueue } from '#core/store/queue';
import { call, deviceService, select } from '#core/store/saga';
import { endedSession, loggedOut, logoutByApp } from './state';

/**
 * For every request that replaces the customer's cookies. Overlapping, a late response would put one
 * customer's cookies in the place of the next one's.
 */
export const sessionQueue = createQueue('user/auth');

export function* logoutSaga() {
  try {
    yield* sessionQueue.inTurn(endSession);
  } finally {
    yield put(loggedOut());
  }
}

/**
 * For a session that has ended by itself, or that another customer's replaces. Nobody opens the logout
 * page of its single sign-on then, which would let the next person in without a password.
 */
export function* dropSession({ keepsPages = true } = {}) {
  const logoutUrl = yield* select(state => state.user.account.data?.logoutUrl);
  if (logoutUrl) yield sessionQueue.later(() => removeCookies([logoutUrl]));
  yield put(logoutByApp(keepsPages));
}

/**
 * Must only run inside the queue. Cookies that the back end has not cleared would log the customer
 * in again at the next start.
 */
export function* endSession() {
  const { ok } = yield* call(getApi().crmLogout);
  const { sales, search } = getApi().config.baseURLs;
  if (ok || (yield* removeCookies([sales, search]))) yield put(endedSession());
}

/** A removal that hangs must not hold up the next login for long. */
const COOKIE_PATIENCE_MS = 10_000;

function* removeCookies(addresses: string[]): Generator<unknown, boolean> {
  const remove = yield* deviceService('removeCookies');
  if (!remove) return false;
  try {
    const winner = yield race({
      removed: call(remove, addresses),
      late: delay(COOKIE_PATIENCE_MS),
    });
    return 'removed' in (winner as object);
  } catch {
    console.warn('The cookies of the session could not be removed');
    return false;
  }
}
