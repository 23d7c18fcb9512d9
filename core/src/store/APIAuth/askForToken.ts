import type { Token } from '../../api/records';
import type { ApiResponse } from '../../api/response';
import { dataOf } from '../responses';
import { RequestFailure } from '../failure';
import { call } from '../saga';

export function* askForToken(logIn: () => Promise<ApiResponse<Token>>) {
  const token = dataOf(yield* call(logIn));
  if (!token.token) throw new RequestFailure('unknown');
  return token;
}
