import { failureOf, refusalOf } from '#core/api';
import type { ApiResponse } from '#core/api/response';
import { RequestFailure } from './failure';

/** The data of a response, which may be missing. */
export function bodyOf<Data>(response: ApiResponse<Data>) {
  if (!response.ok) throw new RequestFailure(failureOf(response));
  return response.data;
}

/** The data of a response. A response without a body is a failure too. */
export function dataOf<Data>(response: ApiResponse<Data>) {
  if (!response.ok || !response.data) throw new RequestFailure(failureOf(response));
  return response.data;
}

/** Awaits a response and returns its data. Meant as the work of `settle`. */
export function* dataFrom<Data>(asking: Generator<unknown, ApiResponse<Data>>) {
  return dataOf(yield* asking);
}

/** For a slice that stores more than a text about a failed response. */
export class FailedResponse extends RequestFailure {
  constructor(
    readonly response: ApiResponse<unknown>,
    message = failureOf(response),
  ) {
    super(message);
  }
}

export const responseIn = (failure: unknown) =>
  failure instanceof FailedResponse ? failure.response : undefined;

/**
 * For resale requests, a refusal with a message for the traveller is not a failure: it has no data.
 */
export function* unlessExplained<Value>(work: Generator<unknown, Value>) {
  try {
    return yield* work;
  } catch (failure) {
    if (failure instanceof FailedResponse && refusalOf(failure.response)?.messageFront) return;
    throw failure;
  }
}
