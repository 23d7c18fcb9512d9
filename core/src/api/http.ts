import { TOKEN_NOT_AVAILABLE } from '#core/constants/general';
import { now, readBackEndClock } from '#core/utils/time/clock';
import { hasDotSegment, withQuery, type Query } from './address';
import { fromWire, toWire } from './keys';
import type { Token } from './records';
import type { ApiResponse, Problem, Refusal } from './response';
import { fit, type Shape } from './shapes/shape';

const TIMEOUT_MS = 30_000;

export interface HttpConfig {
  baseURL: string;
  /** Whether cookies are sent and stored. */
  cookies: boolean;
  onUnauthorized(token: Token): void;
}

export interface RequestOptions<Data = unknown> {
  token?: Token;
  language?: string;
  query?: Query;
  body?: unknown;
  /** What it refuses is a failure. */
  shape: Shape<Data | undefined>;
}

export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** Always resolves, never throws. */
export type Http = <Data>(
  method: Method,
  path: string,
  options: RequestOptions<Data>,
) => Promise<ApiResponse<Data>>;

export const buildHeaders = ({
  bearerToken,
  language,
}: {
  bearerToken?: Token;
  language?: string;
}) => ({
  ...(bearerToken?.token && { Authorization: `Bearer ${bearerToken.token}` }),
  ...(language && { 'Content-Language': language }),
});

export const createHttp =
  ({ baseURL, cookies, onUnauthorized }: HttpConfig): Http =>
  async (method, path, { token, language, query, body, shape }) => {
    if (token?.token === TOKEN_NOT_AVAILABLE || hasDotSegment(path))
      return { ok: false, problem: 'CANCEL_ERROR', tokenCause: token?.missingFor };

    const timeout = new AbortController();
    const timer = setTimeout(() => timeout.abort(), TIMEOUT_MS);
    const sentAt = now();
    try {
      const response = await fetch(withQuery(baseURL + path, query), {
        method,
        headers: {
          Accept: 'application/json',
          ...(body !== undefined && { 'Content-Type': 'application/json' }),
          ...buildHeaders({ bearerToken: token, language }),
        },
        body: JSON.stringify(toWire(body)),
        credentials: cookies ? 'include' : 'omit',
        // Otherwise a browser holds a request back while an earlier one for the same address runs.
        cache: cookies ? 'reload' : 'default',
        signal: timeout.signal,
      });
      // The response to a GET may come from a cache, with the date of its first use.
      if (method !== 'GET') readBackEndClock(response.headers.get('Date'), sentAt);
      if (token && response.status === 401) onUnauthorized(token);
      return read(response, await response.text(), shape);
    } catch {
      // No platform reports why a connection failed.
      return { ok: false, problem: timeout.signal.aborted ? 'TIMEOUT_ERROR' : 'NETWORK_ERROR' };
    } finally {
      clearTimeout(timer);
    }
  };

function read<Data>(
  response: Response,
  text: string,
  shape: Shape<Data | undefined>,
): ApiResponse<Data> {
  const { ok, status } = response;
  const headers: Record<string, string> = {};
  response.headers.forEach((value, name) => (headers[name] = value));

  const { data, isJson } = decode(text);
  // Truncated JSON or a Wi-Fi login page is a failure, whatever its HTTP status.
  const isReadable = isJson || headers['content-type']?.startsWith('text/plain');
  const isWhole = isReadable && !(Array.isArray(data) && data.includes(null));
  const shaped = ok && isWhole && fit(shape, data);

  return shaped
    ? { ok, problem: null, status, headers, ...shaped }
    : { ok: false, problem: problemOf(status), status, headers, data: data as Refusal };
}

function decode(text: string) {
  try {
    const wire: unknown = text ? JSON.parse(text) : undefined;
    return { data: fromWire(wire ?? undefined), isJson: true };
  } catch {
    return { data: text, isJson: false };
  }
}

function problemOf(status: number): Problem {
  if (status >= 400 && status < 500) return 'CLIENT_ERROR';
  if (status >= 500 && status < 600) return 'SERVER_ERROR';
  return 'UNKNOWN_ERROR';
}
