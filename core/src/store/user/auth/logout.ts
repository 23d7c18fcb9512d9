import { delay, put, race } from 'redux-saga/effects';
import { getApi } from '#core/api';
import { createQueue } from '#core/store/queue';
import { call, deviceService } from '#core/store/saga';
import { endedSession, loggedOut } from './state';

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
 * Must only run inside the queue. Cookies that the back end has not cleared would log the customer
 * in again at the next start.
 */
export function* endSession() {
  const { ok } = yield* call(getApi().crmLogout);
  if (ok || (yield* removeCookies())) yield put(endedSession());
}

/** A removal that hangs must not hold up the next login for long. */
const COOKIE_PATIENCE_MS = 10_000;

function* removeCookies(): Generator<unknown, boolean> {
  const { sales, search } = getApi().config.baseURLs;
  const remove = yield* deviceService('removeCookies');
  if (!remove) return false;
  try {
    const winner = yield race({
      removed: call(remove, [sales, search]),
      late: delay(COOKIE_PATIENCE_MS),
    });
    return 'removed' in (winner as object);
  } catch {
    console.warn('The cookies of the session could not be removed');
    return false;
  }
}
