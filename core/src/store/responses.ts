import { failureOf, fateOfResponse, refusalOf } from '#core/api';
import type { ApiResponse } from '#core/api/response';
import { RequestFailure } from './failure';

export class FailedResponse extends RequestFailure {
  constructor(
    readonly response: ApiResponse<unknown>,
    message = failureOf(response),
  ) {
    super(message, fateOfResponse(response));
  }
}

export const responseIn = (failure: unknown) =>
  failure instanceof FailedResponse ? failure.response : undefined;

/** The data of a response, which may be missing. */
export function bodyOf<Data>(response: ApiResponse<Data>) {
  if (!response.ok) throw new FailedResponse(response);
  return response.data;
}

/** The data of a response. A response without a body is a failure too. */
export function dataOf<Data>(response: ApiResponse<Data>) {
  if (!response.ok || !response.data) throw new FailedResponse(response);
  return response.data;
}

/** Awaits a response and returns its data. Meant as the work of `settle`. */
export function* dataFrom<Data>(asking: Generator<unknown, ApiResponse<Data>>) {
  return dataOf(yield* asking);
}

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
