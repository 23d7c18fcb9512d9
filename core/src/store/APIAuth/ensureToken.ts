import { put } from 'redux-saga/effects';
import type { Token } from '../../api/records';
import { TOKEN_NOT_AVAILABLE } from '../../constants/general';
import { now } from '../../utils/time/clock';
import { select, take } from '../saga';
import { logged, login } from './actions';
import { dataSelector, statusSelector } from './selectors';

const EXPIRY_MARGIN_MS = 30_000;

export const isTokenValid = ({ expirationDate = '' }: Partial<Token> = {}) =>
  Date.parse(expirationDate) - now().getTime() > EXPIRY_MARGIN_MS;

/** The client sends no request that carries it. */
const placeholderToken = (): Token => ({
  token: TOKEN_NOT_AVAILABLE,
  type: 'PublicToken',
  expirationDate: now().toISOString(),
});

/** The app's public token. Concurrent workers share one login request. */
export function* ensureToken() {
  const stored = yield* select(dataSelector);
  if (stored && isTokenValid(stored)) return stored;

  if ((yield* select(statusSelector)) !== 'loading') yield put(login());
  // If the result has already been dispatched, `take` would wait forever.
  if ((yield* select(statusSelector)) === 'loading') yield* take(logged);

  // Not tested again: on a phone whose clock runs ahead, even a new token looks expired.
  return (yield* select(dataSelector)) ?? placeholderToken();
}
