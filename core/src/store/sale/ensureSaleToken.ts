import { askPublicly, ensureToken, isTokenValid } from '#core/store/APIAuth';
import { askWith, type Operation } from '#core/store/ask';
import { messageOf, RequestFailure } from '#core/store/failure';
import { reportIfBug, select } from '#core/store/saga';
import { ensureCrmToken, renewCrmToken } from '#core/store/user/auth/crmToken';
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
  if (!isTokenValid(token)) throw new RequestFailure('Unable to refresh token');
  return token;
}

const askWithSaleToken = askWith(ensureSaleToken);

/** If the back end has ended the session before its time, and renews it no more, a guest goes on. */
export function* askAsBuyer<Data>(operation: Operation<Data>) {
  const response = yield* askWithSaleToken(operation);
  if (response.status !== 401) return response;

  if (yield* select(isAuthenticatedSelector)) {
    yield* renewCrmToken();
    const renewed = yield* askWithSaleToken(operation);
    if (renewed.status !== 401) return renewed;
  }
  return yield* askPublicly(operation);
}
