import type { Token } from '../../api/records';
import type { ApiResponse } from '../../api/response';
import { ensureLocale } from '../locale/ensureLocale';
import { call } from '../saga';
import { ensureToken } from './ensureToken';

export function* askPublicly<Data>(
  operation: (token: Token, language?: string) => Promise<ApiResponse<Data>>,
) {
  const token = yield* ensureToken();
  const language = yield* ensureLocale();
  return yield* call(operation, token, language);
}
