import { put } from 'redux-saga/effects';
import { isTokenValid } from '../../APIAuth/ensureToken';
import { messageOf, RequestFailure } from '../../failure';
import { reportIfBug, select, take } from '../../saga';
import { ensureCrmToken } from '../../user/auth/ensureCrmToken';
import { isAuthenticatedSelector } from '../../user/auth/selectors';
import { dataReceived, refresh } from './actions';
import { repeatableLoginSelector } from './repeatableLogin';
import { authStatusSelector, refreshTokenSelector, tokenSelector } from './selectors';

/** Concurrent workers share one refresh or login. */
export function* ensureBookingToken() {
  const stored = yield* select(tokenSelector);
  if (stored && isTokenValid(stored)) return stored;

  const status = yield* select(authStatusSelector);
  const canRetry = status === 'error' && !!(yield* select(repeatableLoginSelector));
  if (canRetry || (stored && status !== 'loading'))
    yield put(refresh(yield* select(refreshTokenSelector)));
  if ((yield* select(authStatusSelector)) === 'loading') yield* take(dataReceived);

  const token = yield* select(tokenSelector);
  if (token) return token;
  throw new RequestFailure(
    stored ? 'Unable to refresh token' : 'No bookingToken found, you need to login first',
  );
}

/** For what a logged-in customer does in the account's name, such as paying with a saved card. */
export function* ensureAfterSaleToken() {
  try {
    if (yield* select(isAuthenticatedSelector)) return yield* ensureCrmToken();
  } catch (failure) {
    yield* reportIfBug(failure);
    console.warn('ensureCrmToken failed', messageOf(failure));
  }
  return yield* ensureBookingToken();
}
