import { failureOf } from '../api';
import type { ApiResponse } from '../api/response';
import { RequestFailure } from './failure';

/** What an answer brings, which may be nothing. */
export function bodyOf<Data>(answer: ApiResponse<Data>) {
  if (!answer.ok) throw new RequestFailure(failureOf(answer));
  return answer.data;
}

/** What an answer brings. One without a body is a failure too. */
export function dataOf<Data>(answer: ApiResponse<Data>) {
  if (!answer.ok || !answer.data) throw new RequestFailure(failureOf(answer));
  return answer.data;
}

/** The data of an answer that is still to come, as work for `settle`. */
export function* dataFrom<Data>(asking: Generator<unknown, ApiResponse<Data>>) {
  return dataOf(yield* asking);
}
