import type { Token } from '#core/api/records';
import type { ApiResponse } from '#core/api/response';
import { ensureLocale } from './locale';
import { call } from './saga';

export type Operation<Data> = (token: Token, language?: string) => Promise<ApiResponse<Data>>;

export type Ask = <Data>(operation: Operation<Data>) => Generator<unknown, ApiResponse<Data>>;

/** Returns the function that sends a request with this kind of token. */
export const askWith = (ensureItsToken: () => Generator<unknown, Token>): Ask =>
  function* (operation) {
    const token = yield* ensureItsToken();
    const language = yield* ensureLocale();
    return yield* call(operation, token, language);
  };
