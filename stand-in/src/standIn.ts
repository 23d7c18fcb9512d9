import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { HttpBindings } from '@hono/node-server';
import { Hono } from 'hono';
import { serveControls } from './controls/controlRoutes';
import { createControls } from './controls/controls';
import { BackEnd, type Options } from './frame/backEnd';
import { respond } from './frame/respond';
import { CLIENTS } from './frame/routing';
import { allowOrigin } from './frame/wire';

export type StandIn = ReturnType<typeof createStandIn>;

/** The back end with a state of its own. Its `fetch` turns a request into a response. */
export function createStandIn(options: Options = {}) {
  const backEnd = new BackEnd(options);
  const controls = createControls(backEnd);
  const app = new Hono<{ Bindings: Partial<HttpBindings> }>();

  app.use(async ({ req, text }, next) => {
    if (!OWN_HOST.test(new URL(req.url).hostname))
      return text('Open the stand-in as localhost, or by its IP address.', 403);
    await next();
  });

  const serve = (prefix: string, handle: (request: Request) => Promise<Response>) =>
    app.all(`/${prefix}/*`, async ({ req: { raw: request }, env }) => {
      const response =
        request.method === 'OPTIONS' ? new Response(null, { status: 204 }) : await handle(request);

      if (response.type === 'error') return env?.outgoing ? hangUp(env.outgoing) : response;
      allowOrigin(response, request, backEnd.settings.appOrigins);
      response.headers.set('Date', new Date(backEnd.now()).toUTCString());
      return response;
    });

  for (const client of CLIENTS) serve(client, request => respond(backEnd, client, request));
  serve('standin', serveControls(backEnd, controls));

  return Object.assign(app, controls);
}

/**
 * `localhost` or an IP address. Any other name may belong to a web page that has pointed it to this
 * machine, so the browser would take the page for the stand-in's own.
 */
const OWN_HOST = /^(localhost|[\d.]+|\[.+\])$/;

/**
 * A browser retries a request when the connection closes without any data, so this one writes some
 * first.
 */
function hangUp({ socket }: HttpBindings['outgoing']) {
  socket?.end('The line is cut.');
  return RESPONSE_ALREADY_SENT;
}
