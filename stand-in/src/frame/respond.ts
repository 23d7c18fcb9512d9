import type { BackEnd, LogEntry } from './backEnd';
import { LETTER_OF_CALLER } from './bearers';
import { callOf } from './call';
import { operationFor, pageFor, type Endpoint } from './endpoints';
import { cutConnection, playFault, takeFault, wait } from './faults';
import { OddRefusal, Refusal } from './refusal';
import type { Client } from './routing';

/** Handles a request to one of the four clients, from its arrival to its response. */
export async function respond(backEnd: BackEnd, client: Client, request: Request) {
  const { method } = request;
  const { pathname } = new URL(request.url);
  const [, api, path = ''] = /^\/\w+(\/api(?=\/))?(.*)$/i.exec(pathname) ?? [];
  const isPage = client === 'sales' && !api;
  const endpoint = isPage
    ? pageFor(request, path)
    : operationFor(request, client, api ? path : pathname);
  const body = await request.text();

  const entry: LogEntry = { method, path: endpoint.pattern, client, status: null, bearer: '-' };
  backEnd.note(entry);
  if (backEnd.isOffline) {
    entry.fault = 'offline';
    return cutConnection();
  }

  const fault = takeFault(backEnd.faults, method, client, [pathname, path, endpoint.pattern]);
  if (fault) entry.fault = fault.play;
  if (backEnd.settings.latencyMs > 0) await wait(backEnd.settings.latencyMs);

  const work = () => run(backEnd, endpoint, request, body, entry);
  const response = fault ? await playFault(fault, work) : work();
  entry.status = response.status || null;
  return response;
}

function run(backEnd: BackEnd, endpoint: Endpoint, request: Request, body: string, log: LogEntry) {
  let isCut = false;
  const call = callOf(backEnd.open(), {
    ...endpoint,
    request,
    readBody: () => endpoint.parse(body),
    cutConnection: () => (isCut = true),
  });
  log.bearer = LETTER_OF_CALLER[call.caller.kind];

  try {
    const response = endpoint.handle(call);
    backEnd.keep(call);
    return isCut ? cutConnection() : call.cookies.writeTo(response);
  } catch (failure) {
    return endpoint.refuse(call, refusalOf(failure));
  }
}

/** Any other failure is a bug in this server: it is logged, and the caller gets no details. */
export function refusalOf(failure: unknown) {
  if (failure instanceof Refusal || failure instanceof OddRefusal) return failure;
  console.error(failure);
  return new Refusal(500, 'Internal error');
}
