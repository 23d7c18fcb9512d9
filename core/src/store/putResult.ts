import { put } from 'redux-saga/effects';
import { failureOf } from '../api';
import type { ApiResponse } from '../api/response';
import type { createResultAction } from './actions';

/** What an answer brings, which may be nothing. */
export function bodyOf<Data>(answer: ApiResponse<Data>) {
  if (!answer.ok) throw new Error(failureOf(answer));
  return answer.data;
}

/** What an answer brings. One without a body is a failure too. */
export function dataOf<Data>(answer: ApiResponse<Data>) {
  if (!answer.ok || !answer.data) throw new Error(failureOf(answer));
  return answer.data;
}

/** Tells the slice how the request ended, then gives the data or throws the failure. */
export function* putResult<Data>(
  result: ReturnType<typeof createResultAction<Data>>,
  answer: ApiResponse<NoInfer<Data>>,
) {
  yield put(answer.ok && answer.data ? result(answer.data) : result(undefined, failureOf(answer)));
  return dataOf(answer);
}
