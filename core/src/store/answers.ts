import { failureOf, refusalOf } from '../api';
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

/** For a slice that keeps more of a failed answer than a text. */
export class FailedAnswer extends RequestFailure {
  constructor(
    readonly answer: ApiResponse<unknown>,
    message = failureOf(answer),
  ) {
    super(message);
  }
}

export const answerIn = (failure: unknown) =>
  failure instanceof FailedAnswer ? failure.answer : undefined;

/** On the resale market, a refusal with words for the traveller is no failure: it gives nothing. */
export function* unlessExplained<Value>(work: Generator<unknown, Value>) {
  try {
    return yield* work;
  } catch (failure) {
    if (failure instanceof FailedAnswer && refusalOf(failure.answer)?.messageFront) return;
    throw failure;
  }
}
