import { anything, integer, isRecord, oneOf, optional, record, text, withDefault } from './input';
import { refuse } from './refusal';
import { CLIENTS, type Client } from './routing';
import { json, toWire } from './wire';

export const PLAYS = [
  'delay',
  'lateWork',
  'silence',
  'status',
  'statusAfter',
  'unauthorized',
  'malformed',
  'empty',
  'withoutError',
  'cutBefore',
  'cutAfter',
] as const;

export interface Fault {
  /** `path` is the whole path or what follows "/api", with "*" for anything. */
  match: { method?: string; path: string; client?: Client };
  play: (typeof PLAYS)[number];
  /** 1 by default; 0 for always. */
  times?: number;
  /** Requests to let pass first. */
  skip?: number;
  ms?: number;
  status?: number;
  /** A record in the app's names, or a text. */
  body?: unknown;
}

export type FaultRule = ReturnType<typeof ruleOf>;

const readFault = record({
  match: record({ method: optional(text), path: text, client: optional(oneOf(...CLIENTS)) }),
  play: oneOf(...PLAYS),
  times: withDefault(integer(0), 1),
  skip: withDefault(integer(0), 0),
  ms: optional(integer(0, 3_600_000)),
  status: optional(integer(200, 599)),
  body: anything,
});

export function ruleOf(input: unknown) {
  const fault = readFault(input, 'fault');
  if (isSlow(fault) && fault.ms === undefined) refuse(400, `The play ${fault.play} needs ms`);
  if (fault.play.startsWith('status') && !fault.status) refuse(400, 'A status needs status');
  return { ...fault, skipped: 0, uses: 0 };
}

export const isSlow = ({ play }: Pick<Fault, 'play'>) => play === 'delay' || play === 'lateWork';

/** Finds the rule to play for a request, and counts its use. */
export function takeFault(rules: FaultRule[], method: string, client: Client, paths: string[]) {
  for (const rule of rules) {
    const { match, times, skip } = rule;
    const applies =
      (times === 0 || rule.uses < times) &&
      (match.method?.toUpperCase() ?? method) === method &&
      (match.client ?? client) === client &&
      paths.some(path => isMatch(path, match.path));
    if (!applies) continue;

    if (rule.skipped < skip) {
      rule.skipped++;
    } else {
      rule.uses++;
      return rule;
    }
  }
}

/** Searches for the texts between the wildcards in turn. A regular expression would backtrack. */
function isMatch(path: string, pattern: string) {
  const [start = '', ...others] = pattern.toLowerCase().split('*');
  let rest = path.toLowerCase();
  if (others.length === 0) return rest === start;
  if (!rest.startsWith(start)) return false;

  rest = rest.slice(start.length);
  const end = others.pop() ?? '';
  for (const text of others) {
    const at = rest.indexOf(text);
    if (at < 0) return false;
    rest = rest.slice(at + text.length);
  }
  return rest.endsWith(end);
}

export const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/** Stands for a connection that is closed without a response. */
export const cutConnection = () => Response.error();

/** Responds instead of `work`, or lets it run and corrupts its response. */
export async function playFault(fault: FaultRule, work: () => Response): Promise<Response> {
  switch (fault.play) {
    case 'delay': {
      // The work runs first, so that a late response can describe an outdated state.
      const response = work();
      await wait(fault.ms ?? 0);
      return response;
    }
    case 'lateWork':
      // Done even if the caller has given up meanwhile.
      await wait(fault.ms ?? 0);
      return work();
    case 'silence':
      return new Promise(() => {});
    case 'status':
      return withStatus(fault);
    case 'statusAfter':
      work();
      return withStatus(fault);
    case 'unauthorized':
      return json({ code: 401, message: 'Unauthorized' }, 401);
    case 'malformed':
      return spoil(work(), body => body.slice(0, body.length / 2) || '{', 200);
    case 'empty':
      return spoil(work(), () => null, 200);
    case 'withoutError':
      return spoil(work(), withoutError);
    case 'cutBefore':
      return cutConnection();
    case 'cutAfter':
      work();
      return cutConnection();
  }
}

function withStatus({ status = 500, body }: FaultRule) {
  if (body === undefined || body === null || [204, 205, 304].includes(status))
    return new Response(null, { status });
  if (typeof body !== 'string') return json(toWire(body), status);

  const type = body.trimStart().startsWith('<') ? 'text/html' : 'text/plain';
  return new Response(body, { status, headers: { 'Content-Type': `${type}; charset=utf-8` } });
}

async function spoil(response: Response, change: (body: string) => string | null, status?: number) {
  if (response.type === 'error') return response;
  const body = change(await response.text()) || null;
  return new Response(body, { status: status ?? response.status, headers: response.headers });
}

function withoutError(body: string) {
  const data: unknown = body.startsWith('{') && JSON.parse(body);
  return isRecord(data) ? JSON.stringify({ ...data, error: undefined }) : body;
}
