import { settings as app, type APITypes } from '@zenta/core';
import { SEED_PASSWORD } from '../customers/seedAccounts';
import type { Options } from '../frame/backEnd';
import { inProcess } from '../frame/inProcess';
import { clientOf, type Client, type Route } from '../frame/routing';
import { fromWire, toWire } from '../frame/wire';
import { createStandIn, type StandIn } from '../standIn';

/** What the app sends in place of a customer's token. */
export const CUSTOMER = 'the-cookies-tell';

interface More {
  /** The public token by default; null for none. */
  bearer?: string | null;
  language?: string;
  client?: Client;
}

/** A stand-in with a clock that the test moves, and one device that talks to it. */
export function connect(options: Options = {}, start = '2026-05-04T08:00:00+02:00') {
  let now = Date.parse(start);
  const standIn = createStandIn({ latencyMs: 0, clock: () => new Date(now), ...options });
  const passSeconds = (seconds: number) => void (now += seconds * 1000);
  return { standIn, passSeconds, ...deviceOf(standIn) };
}

export function deviceOf(standIn: StandIn) {
  const fetch = inProcess(standIn);

  /** Takes and gives the app's names: `send<Voucher[]>('GET /Crm/vouchers', undefined, { bearer })`. */
  async function send<Data = unknown>(route: Route, body?: unknown, more: More = {}) {
    const { bearer = await publicToken(), language, client } = more;
    const [method, path] = route.split(' ');
    const response = await fetch(`/${clientOf({ route, client })}/api${path}`, {
      method,
      credentials: 'include',
      body: JSON.stringify(toWire(body)),
      headers: {
        ...(bearer && { Authorization: `Bearer ${bearer}` }),
        ...(language && { 'Content-Language': language }),
      },
    });
    const text = await response.text();
    const data = fromWire(text ? JSON.parse(text) : undefined) as Data;
    return { status: response.status, data, headers: response.headers };
  }

  async function publicToken(): Promise<string> {
    const body = { username: app.API_USER_NAME, password: app.API_PASSWORD };
    return (await send<APITypes.Token>('POST /Token/login', body, { bearer: null })).data.token;
  }

  const logIn = (email: string, password = SEED_PASSWORD, rememberMe = false) =>
    send<APITypes.CustomerSession>('POST /Token/getTokenCrm', { email, password, rememberMe });

  /** Opens a page or posts its form. Returns its text, and the address that it navigates to. */
  async function visit(address = '', form?: Record<string, string>) {
    const post = form && { method: 'POST', body: new URLSearchParams(form) };
    const response = await fetch(address, { credentials: 'include', ...post });
    const text = await response.text();
    const leavesFor = /id="continue" href="(.*?)"/.exec(text)?.[1]?.replaceAll('&#38;', '&');
    return { status: response.status, text, leavesFor };
  }

  const press = async (address: string, choice: string) =>
    (await visit(address, { choice })).leavesFor;

  return { fetch, send, publicToken, logIn, visit, press };
}
