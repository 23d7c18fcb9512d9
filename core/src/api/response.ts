import type { OperationalError, RecreditResult } from './records';

export type Problem =
  | 'CLIENT_ERROR'
  | 'SERVER_ERROR'
  | 'TIMEOUT_ERROR'
  | 'CONNECTION_ERROR'
  | 'NETWORK_ERROR'
  | 'CANCEL_ERROR'
  | 'UNKNOWN_ERROR';

/** Where the error record lies depends on the operation: at the top, or under `error`. */
export type Refusal = Partial<OperationalError & RecreditResult> & {
  error?: Partial<OperationalError> | null;
  detail?: string;
};

type Headers = Record<string, string>;

/**
 * The result of a request. A success may have no body, and a failure may be a proxy's HTML page.
 */
export type ApiResponse<Data> =
  | { ok: true; problem: null; status: number; headers: Headers; data?: Data }
  | {
      ok: false;
      problem: Problem;
      status?: number;
      headers?: Headers;
      data?: Refusal | string;
      /** Why there was no token, without which nothing was sent. */
      tokenCause?: Cause;
    };

/** Why a request failed. Only a payment that the bank has refused has the cause "bank". */
export type Cause = 'bank' | 'connection' | 'rules' | 'server' | 'session';

/** What became of a request that did not bring what was asked for. */
export interface Fate {
  cause: Cause;
  /** The back end may have done it all the same. */
  mayBeDone: boolean;
}

/** A token that is refused says nothing against the request that needed it. */
export const causeWithoutToken = (tokenCause: Cause) =>
  tokenCause === 'rules' ? 'session' : tokenCause;

export function fateOfResponse(response: ApiResponse<unknown>): Fate {
  if (response.ok) {
    const isRefused = !!(response.data as Refusal | undefined)?.error;
    return { cause: isRefused ? 'rules' : 'server', mayBeDone: !isRefused };
  }

  const { data, problem, status, tokenCause = 'rules' } = response;
  if (problem === 'CANCEL_ERROR') return { cause: tokenCause, mayBeDone: false };
  if (status === 401) return { cause: 'session', mayBeDone: false };
  // After a broken connection a request may arrive twice, and its second copy is refused with 409.
  if (problem === 'CLIENT_ERROR') return { cause: 'rules', mayBeDone: status === 409 };
  // Truncated JSON or a Wi-Fi login page is a text, whatever its HTTP status.
  const isReadable = !!status && typeof data !== 'string';
  const isServerAtFault = problem === 'SERVER_ERROR' || isReadable;
  return { cause: isServerAtFault ? 'server' : 'connection', mayBeDone: true };
}

/** The error text that a slice stores when a request returned nothing usable. */
export const failureOf = (response: ApiResponse<unknown>): string => response.problem ?? 'unknown';

/** The back end's error record for a failed request, if it sent one. */
export const refusalOf = (response: ApiResponse<unknown>) =>
  response.ok || typeof response.data === 'string' ? undefined : response.data;

const CAUSES: Record<string, Cause | undefined> = {
  CLIENT_ERROR: 'rules',
  SERVER_ERROR: 'server',
  unknown: 'server', // nobody can use the response
} satisfies Partial<Record<Problem | 'unknown', Cause>>;

/** For who knows a failure only from a slice, which keeps no more than its text. */
export const causeOfText = (failure: unknown): Cause => CAUSES[String(failure)] ?? 'connection';
