import { closeSession, renewableSessionOf } from '../customers/sessions';
import { endSignOn } from '../customers/signOnPages';
import type { BackEnd } from '../frame/backEnd';
import { callOf, languageOf } from '../frame/call';
import { ruleOf } from '../frame/faults';
import {
  anyRecord,
  filledText,
  flag,
  integer,
  keyOf,
  matching,
  optional,
  record,
  text,
  withDefault,
} from '../frame/input';
import { refuse } from '../frame/refusal';
import { refusalOf } from '../frame/respond';
import { createRouter, type Route } from '../frame/routing';
import { json, parseJson } from '../frame/wire';
import { ENDS, type Controls } from './controls';
import { controlPage } from './page/controlPage';

interface ControlRoute {
  route: Route;
  /** Plain JSON in the app's names, or a whole response. */
  handle(body: unknown, request: Request): unknown;
}

const readExpiry = record({ what: keyOf(ENDS), inSeconds: withDefault(integer(-1e9, 1e9), 0) });
const readMinutes = record({ minutes: integer(0, 1e6) });
const readBooking = record({ bookingNumber: filledText });
const readBlock = record({
  name: filledText,
  language: matching(/^(fr|en)(-\w\w)?$/, 'French or English, "fr-FR" or "en-GB"'),
  title: withDefault(text, ''),
  content: text,
});

const routesOf = (backEnd: BackEnd, controls: Controls): ControlRoute[] => [
  { route: 'GET /', handle: () => controlPage(backEnd) },
  { route: 'POST /reset', handle: controls.reset },
  {
    route: 'POST /pass-minutes',
    handle: body => controls.passMinutes(readMinutes(body, 'body').minutes),
  },
  { route: 'GET /mails', handle: controls.mails },
  { route: 'GET /log', handle: controls.log },

  { route: 'GET /faults', handle: controls.faults },
  { route: 'POST /faults', handle: body => controls.play(ruleOf(body)) },
  { route: 'DELETE /faults', handle: controls.clearFaults },
  {
    route: 'POST /offline',
    handle: body => controls.setOffline(record({ on: flag })(body, 'body').on),
  },

  { route: 'GET /settings', handle: controls.settings },
  { route: 'POST /settings', handle: body => controls.changeSettings(anyRecord(body, 'body')) },
  {
    route: 'POST /expire',
    handle(body) {
      const { what, inSeconds } = readExpiry(body, 'body');
      controls.expire(what, inSeconds);
    },
  },
  {
    route: 'POST /cancel-train',
    handle: body => controls.cancelTrain(readBooking(body, 'body').bookingNumber),
  },
  {
    route: 'POST /takings',
    handle: body => controls.takings(readBooking(body, 'body').bookingNumber),
  },
  {
    route: 'POST /content',
    handle(body) {
      const { language, ...block } = readBlock(body, 'body');
      controls.setContent(languageOf(language), block);
    },
  },

  {
    // A browser's script cannot remove the cookies, as a phone does when the app starts.
    route: 'POST /forget-session',
    handle(body, request) {
      const { all } = record({ all: optional(flag) })(body ?? {}, 'body');
      const call = callOf(backEnd.open(), { request });
      if (all || !renewableSessionOf(call)?.rememberMe) closeSession(call);
      endSignOn(call);
      backEnd.keep(call);
      return call.cookies.writeTo(done());
    },
  },
];

const done = () => json({ done: true });

/** Any web page open in the same browser can send a request here. `Origin` identifies it. */
function checkOrigin({ headers, url }: Request, appOrigins: string[]) {
  const origin = headers.get('Origin');
  if (origin !== null && origin !== new URL(url).origin && !appOrigins.includes(origin))
    refuse(403, 'The controls obey only the app and their own page');
}

/** Handles the requests under "/standin". Faults and latency do not apply to them. */
export function serveControls(backEnd: BackEnd, controls: Controls) {
  const find = createRouter(routesOf(backEnd, controls));

  return async (request: Request) => {
    const path = new URL(request.url).pathname.slice('/standin'.length) || '/';
    const body = await request.text();
    try {
      checkOrigin(request, backEnd.settings.appOrigins);
      const { entry } = find(request.method, path)[0] ?? refuse(404, 'No such control');
      const result = entry.handle(parseJson(body), request) ?? done();
      return result instanceof Response ? result : json(result);
    } catch (failure) {
      const { status, message } = refusalOf(failure);
      return json({ code: status, message }, status);
    }
  };
}
