import type { Token } from '../../../api/records';
import type { ApiResponse } from '../../../api/response';
import { RequestFailure } from '../../failure';
import { ensureLocale } from '../../locale';
import { call, unless } from '../../saga';
import { ensureCrmToken } from './ensureCrmToken';
import { loggedOut, login, logout, resetAuth } from './state';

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
