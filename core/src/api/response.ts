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

/** How a request ended. Even a success may come without a body, and a refusal as a proxy's page. */
export type ApiResponse<Data> =
  | { ok: true; problem: null; status: number; headers: Headers; data?: Data }
  | { ok: false; problem: Problem; status?: number; headers?: Headers; data?: Refusal | string };

/** The text under which a slice keeps a request that brought nothing usable. */
export const failureOf = (answer: ApiResponse<unknown>): string => answer.problem ?? 'unknown';

/** The back end's own word on a failed request, when it gave one. */
export const refusalOf = (answer: ApiResponse<unknown>) =>
  answer.ok || typeof answer.data === 'string' ? undefined : answer.data;
