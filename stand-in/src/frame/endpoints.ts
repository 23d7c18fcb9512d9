import { operations } from '../operations';
import { pages } from '../pages';
import { problemPage } from '../pages/layout';
import { admits, checkHolder } from './bearers';
import type { Call, Operation } from './operation';
import { withoutOptional } from './optionalFields';
import { OddRefusal, Refusal, refusalForms, refuse } from './refusal';
import { clientOf, createRouter, pathOf, type Client } from './routing';
import { fromWire, json, parseJson, toWire } from './wire';

/** What handles a request: an operation, a page, or a "not found" response. */
export interface Endpoint {
  pattern: string;
  params: Record<string, string>;
  locale: string | null;
  parse(body: string): unknown;
  handle(call: Call): Response;
  refuse(call: Call, refusal: Refusal | OddRefusal): Response;
}

const findOperations = createRouter<Operation>(Object.values(operations));
const findPages = createRouter(pages);

const UNKNOWN = '(unknown)';

export function operationFor(request: Request, client: Client, path: string): Endpoint {
  const found = findOperations(request.method, path);
  const own = found.filter(({ entry }) => clientOf(entry) === client);
  const [first] = own.length > 0 ? own : found;
  const missing = first
    ? `This path belongs to the ${clientOf(first.entry)} client, not to the ${client} client`
    : 'No such operation';

  return {
    pattern: first ? pathOf(first.entry.route) : UNKNOWN,
    params: first?.params ?? {},
    locale: request.headers.get('Content-Language'),
    parse: body => fromWire(parseJson(body)),
    handle(call) {
      if (own.length === 0) refuse(404, missing);
      return perform(
        own.map(({ entry }) => entry),
        call,
      );
    },
    refuse(_, refusal) {
      // A rejected token and a server error have the same format for every operation.
      const form = [401, 500].includes(refusal.status) ? undefined : own[0]?.entry.refusals;
      const { status, body } =
        refusal instanceof Refusal ? refusalForms[form ?? 'record'](refusal) : refusal;
      return json(toWire(body), status);
    },
  };
}

/** If several operations share a route, the first that admits the caller handles it. */
function perform(candidates: Operation[], call: Call) {
  for (const operation of candidates) {
    const letter = [operation.bearer].flat().find(each => admits(each, call.caller));
    if (!letter) continue;

    checkHolder(call, letter);
    const data = operation.handle(call);
    if (data === undefined) return new Response(null, { status: 204 });
    const { optionalFields } = call.settings;
    return json(toWire(optionalFields === 'sent' ? data : withoutOptional(data, optionalFields)));
  }
  return refuse(401, 'Unauthorized');
}

export function pageFor(request: Request, path: string): Endpoint {
  const [found] = findPages(request.method, path);

  return {
    pattern: found ? pathOf(found.entry.route) : UNKNOWN,
    params: found?.params ?? {},
    locale: new URL(request.url).searchParams.get('lang'),
    parse: form => Object.fromEntries(new URLSearchParams(form)),
    handle: call => found?.entry.show(call) ?? refuse(404, 'No such page'),
    refuse: problemPage,
  };
}
