import { failureOf, refusalOf } from '../api';
import type { ApiResponse } from '../api/response';
import { RequestFailure } from './failure';

/** The data of a response, which may be missing. */
export function bodyOf<Data>(answer: ApiResponse<Data>) {
  if (!answer.ok) throw new RequestFailure(failureOf(answer));
  return answer.data;
}

/** The data of a response. A response without a body is a failure too. */
export function dataOf<Data>(answer: ApiResponse<Data>) {
  if (!answer.ok || !answer.data) throw new RequestFailure(failureOf(answer));
  return answer.data;
}

/** Awaits a response and returns its data. Meant as the work of `settle`. */
export function* dataFrom<Data>(asking: Generator<unknown, ApiResponse<Data>>) {
  return dataOf(yield* asking);
}

/** For a slice that stores more than a text about a failed response. */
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

/**
 * For resale requests, a refusal with a message for the traveller is not a failure: it has no data.
 */
export function* unlessExplained<Value>(work: Generator<unknown, Value>) {
  try {
    return yield* work;
  } catch (failure) {
    if (failure instanceof FailedAnswer && refusalOf(failure.answer)?.messageFront) return;
    throw failure;
  }
}
