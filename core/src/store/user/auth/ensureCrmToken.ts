import { put } from 'redux-saga/effects';
import { isTokenValid } from '../../APIAuth/ensureToken';
import { RequestFailure } from '../../failure';
import { select, take } from '../../saga';
import { extendShortSession, refresh, tokenRefreshRequestCompleted } from './actions';
import {
  authRefreshStatusSelector,
  refreshTokenSelector,
  rememberMeSelector,
  tokenSelector,
} from './selectors';

/** Counts as activity and prolongs a short session: never call it just to look. */
export function* ensureCrmToken() {
  const stored = yield* select(tokenSelector);
  if (!stored) throw new RequestFailure('No crmToken found, you need to login first');

  yield put(extendShortSession());
  if (isTokenValid(stored)) return stored;

  yield* startRefresh(yield* select(rememberMeSelector));
  yield* waitForRefresh();

  // After a refresh that failed this is the old one: the back end has the last word on it.
  const token = yield* select(tokenSelector);
  if (!token) throw new RequestFailure('Unable to refresh token');
  return token;
}

/** One refresh serves all who ask while it runs. */
export function* startRefresh(rememberMe?: boolean) {
  if ((yield* select(authRefreshStatusSelector)) === 'loading') return;
  yield put(refresh(yield* select(refreshTokenSelector), rememberMe));
}

export function* waitForRefresh() {
  if ((yield* select(authRefreshStatusSelector)) === 'loading')
    yield* take(tokenRefreshRequestCompleted);
}
