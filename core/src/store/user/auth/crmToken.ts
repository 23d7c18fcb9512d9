import { put } from 'redux-saga/effects';
import type { CustomerSession, TokenPair } from '#core/api/records';
import { isTokenValid } from '#core/store/APIAuth';
import { askWith, type Ask, type Operation } from '#core/store/ask';
import { RequestFailure, withoutToken } from '#core/store/failure';
import { attempt, select, take, unless } from '#core/store/saga';
import {
  authRefreshStatusSelector,
  emptiesPages,
  extendShortSession,
  isAuthenticatedSelector,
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
  if (yield* select(tokenSelector)) yield put(extendShortSession());
  return yield* validCrmToken();
}

/** Renews the session only if its token has expired. */
export function* validCrmToken() {
  const stored = yield* select(tokenSelector);
  if (!stored) throw withoutToken('No crmToken found, you need to login first');
  if (isTokenValid(stored)) return stored;

  yield* renewCrmToken();

  // After a failed refresh this is the old token. The back end decides whether it is still valid.
  const token = yield* select(tokenSelector);
  if (!token) throw withoutToken('Unable to refresh token');
  return token;
}

/**
 * For what the app asks by itself: that must not keep a short session alive, nor end it early. There
 * is none during a login, which may still fail and leave the customer's trips to a guest.
 */
export function* ensureIdleCrmToken() {
  const stored = (yield* select(isAuthenticatedSelector))
    ? yield* select(tokenSelector)
    : undefined;
  if (stored && (isTokenValid(stored) || (yield* select(rememberMeSelector))))
    return yield* validCrmToken();
  throw withoutToken('No crmToken found, you need to login first');
}

/** Nothing for a guest, and for a customer whose session has ended. */
export const customerToken = () => attempt(ensureCrmToken());

/** Returns why the renewal failed, if it did. */
export function* renewCrmToken() {
  yield* startRefresh(yield* select(rememberMeSelector));
  return yield* waitForRefresh();
}

/** Concurrent callers share one refresh. */
export function* startRefresh(rememberMe?: boolean) {
  if ((yield* select(authRefreshStatusSelector)) === 'loading') return;
  yield put(refresh(yield* select(refreshTokenSelector), rememberMe));
}

export function* waitForRefresh() {
  if ((yield* select(authRefreshStatusSelector)) !== 'loading') return 'session';
  return (yield* take(tokenRefreshRequestCompleted)).payload;
}

function* cancelledBy<Value>(ends: Parameters<typeof unless>[0], work: Generator<unknown, Value>) {
  const ended = yield* unless(ends, work);
  if (!ended) throw new RequestFailure('CANCEL_ERROR', { cause: 'session', mayBeDone: true });
  return ended.value;
}

/** A response after a logout is dropped: it would restore the customer's data. */
export const whileLoggedIn = <Value>(work: Generator<unknown, Value>) =>
  cancelledBy([emptiesPages], work);

/** Cancelled when its session ends: a later token or response might reach the next customer. */
export const askAsCustomer = <Data>(operation: Operation<Data>, ensureItsToken = ensureCrmToken) =>
  cancelledBy([logout, login, resetAuth], askWithValidToken(operation, ensureItsToken));

function* askWithValidToken<Data>(
  operation: Operation<Data>,
  ensureItsToken: typeof ensureCrmToken,
) {
  const ask = askWith(ensureItsToken);
  const response = yield* ask(operation);
  if (response.status !== 401) return response;

  // Perhaps only the short-lived token has ended, and not the session. A renewal that fails says
  // nothing about the session either.
  const cause = yield* renewCrmToken();
  if (cause) throw withoutToken('Unable to refresh token', cause);
  return yield* ask(operation);
}

/** If the back end has ended the session before its time, and renews it no more, a guest goes on. */
export const orAsGuest = (ask: Ask, askAsGuest: Ask): Ask =>
  function* (operation) {
    const response = yield* ask(operation);
    if (response.status !== 401) return response;

    if (yield* select(isAuthenticatedSelector)) {
      yield* renewCrmToken();
      const renewed = yield* ask(operation);
      if (renewed.status !== 401) return renewed;
    }
    return yield* askAsGuest(operation);
  };
