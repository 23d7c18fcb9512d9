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
  | { ok: false; problem: Problem; status?: number; headers?: Headers; data?: Refusal | string };

/** The error text that a slice stores when a request returned nothing usable. */
export const failureOf = (response: ApiResponse<unknown>): string => response.problem ?? 'unknown';

/** The back end's error record for a failed request, if it sent one. */
export const refusalOf = (response: ApiResponse<unknown>) =>
  response.ok || typeof response.data === 'string' ? undefined : response.data;
