import { put } from 'redux-saga/effects';
import { isTokenValid } from '../../APIAuth';
import { RequestFailure } from '../../failure';
import { select, take } from '../../saga';
import {
  authRefreshStatusSelector,
  extendShortSession,
  refresh,
  refreshTokenSelector,
  rememberMeSelector,
  tokenRefreshRequestCompleted,
  tokenSelector,
} from './state';

/** Counts as activity and extends a short session, so never call it only to check the session. */
export function* ensureCrmToken() {
  const stored = yield* select(tokenSelector);
  if (!stored) throw new RequestFailure('No crmToken found, you need to login first');

  yield put(extendShortSession());
  if (isTokenValid(stored)) return stored;

  yield* startRefresh(yield* select(rememberMeSelector));
  yield* waitForRefresh();

  // After a failed refresh this is the old token. The back end decides whether it is still valid.
  const token = yield* select(tokenSelector);
  if (!token) throw new RequestFailure('Unable to refresh token');
  return token;
}

/** Concurrent callers share one refresh. */
export function* startRefresh(rememberMe?: boolean) {
  if ((yield* select(authRefreshStatusSelector)) === 'loading') return;
  yield put(refresh(yield* select(refreshTokenSelector), rememberMe));
}

export function* waitForRefresh() {
  if ((yield* select(authRefreshStatusSelector)) === 'loading')
    yield* take(tokenRefreshRequestCompleted);
}
