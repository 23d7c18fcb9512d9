import { askPublicly, ensureToken, isTokenValid } from '#core/store/APIAuth';
import { askWith } from '#core/store/ask';
import { messageOf, withoutToken } from '#core/store/failure';
import { reportIfBug, select } from '#core/store/saga';
import { ensureCrmToken, orAsGuest } from '#core/store/user/auth/crmToken';
import { isAuthenticatedSelector } from '#core/store/user/auth/state';

/** The customer's token, or else the public one: a session error must not stop a sale. */
export function* ensureSaleToken() {
  try {
    if (yield* select(isAuthenticatedSelector)) return yield* customerToken();
  } catch (failure) {
    yield* reportIfBug(failure);
    console.warn('ensureCrmToken failed', messageOf(failure));
  }
  return yield* ensureToken();
}

function* customerToken() {
  const token = yield* ensureCrmToken();
  if (!isTokenValid(token)) throw withoutToken('Unable to refresh token');
  return token;
}

export const askAsBuyer = orAsGuest(askWith(ensureSaleToken), askPublicly);
