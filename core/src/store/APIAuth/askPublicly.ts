import { failureOf } from '../../api';
import type { Token } from '../../api/records';
import type { ApiResponse } from '../../api/response';
import { ensureLocale } from '../locale/ensureLocale';
import { call } from '../saga';
import { ensureToken } from './ensureToken';

/** For a request that no slice follows: gives what it brings, or throws its failure. */
export function* askPublicly<Data>(
  operation: (token: Token, language?: string) => Promise<ApiResponse<Data>>,
) {
  const token = yield* ensureToken();
  const language = yield* ensureLocale();

  const answer = yield* call(operation, token, language);
  if (!answer.ok) throw new Error(failureOf(answer));
  return answer.data;
}
