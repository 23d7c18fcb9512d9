import { put } from 'redux-saga/effects';
import type { CustomerSession, Token, TokenPair } from '../../../api/records';
import type { ApiResponse } from '../../../api/response';
import { isTokenValid } from '../../APIAuth';
import { RequestFailure } from '../../failure';
import { ensureLocale } from '../../locale';
import { call, select, take, unless } from '../../saga';
import {
  authRefreshStatusSelector,
  extendShortSession,
  loggedOut,
  login,
  logout,
  refresh,
  refreshTokenSelector,
  rememberMeSelector,
  resetAuth,
  tokenRefreshRequestCompleted,
  tokenSelector,
} from './state';

/** Sent in place of the customer's tokens. The back end identifies the customer by the cookies. */
export const CRM_TOKEN_PLACEHOLDER = '***vztib-hqkblaw-buulzlw-ex-mvxtdwk***';

export const fromApiResponseToCrmToken = ({
  expirationDate = '',
  refreshTokenExpirationDate = '',
}: CustomerSession): TokenPair => ({
  token: { token: CRM_TOKEN_PLACEHOLDER, expirationDate, type: 'CrmToken' },
  refreshToken: {
    token: CRM_TOKEN_PLACEHOLDER,
    expirationDate: refreshTokenExpirationDate,
    type: 'CrmRefreshToken',
  },
});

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

function* cancelledBy<Value>(ends: { type: string }[], work: Generator<unknown, Value>) {
  const ended = yield* unless(ends, work);
  if (!ended) throw new RequestFailure('CANCEL_ERROR');
  return ended.value;
}

/** A response after a logout is dropped: it would restore the customer's data. */
export const whileLoggedIn = <Value>(work: Generator<unknown, Value>) =>
  cancelledBy([logout, loggedOut], work);

/** Cancelled when its session ends: a later token or response might reach the next customer. */
export function* askAsCustomer<Data>(
  operation: (token: Token, language?: string) => Promise<ApiResponse<Data>>,
) {
  const sessionEnds = [logout, loggedOut, login, resetAuth];
  const token = yield* cancelledBy(sessionEnds, ensureCrmToken());
  const language = yield* ensureLocale();
  return yield* cancelledBy(sessionEnds, call(operation, token, language));
}
