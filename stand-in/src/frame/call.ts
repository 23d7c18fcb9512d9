import { identify } from './bearers';
import { Cookies } from './cookies';
import { record, type Check } from './input';
import type { Call } from './operation';
import { decodeSegment } from './routing';
import type { World } from './world';

export interface Arrival {
  request: Request;
  params?: Record<string, string>;
  /** The request's language, "en-GB" or "en" for English. */
  locale?: string | null;
  readBody?(): unknown;
  cutConnection?(): void;
}

export const languageOf = (locale?: string | null) => (/^en/i.test(locale ?? '') ? 'en' : 'fr');

/** French has a blank before these signs, at which no line may break. */
const withFirmBlanks = (french: string) => french.replace(/ (?=[?!:;€])/g, '\u00a0');

export function callOf(world: World, arrival: Arrival): Call {
  const { request, params = {}, locale, readBody, cutConnection = () => {} } = arrival;
  const url = new URL(request.url);
  const cookies = new Cookies(request.headers.get('Cookie'));
  const bearer = /^Bearer (.+)$/i.exec(request.headers.get('Authorization') ?? '')?.[1];
  const language = languageOf(locale);
  const bodyAs = <Value>(check: Check<Value>) => check(readBody?.(), 'body');

  return {
    ...world,
    caller: identify(world, bearer, cookies),
    bearer,
    cookies,
    origin: url.origin,
    url,
    language,
    t: (french, english) => (language === 'en' ? english : withFirmBlanks(french)),
    param: name => decodeSegment(params[name] ?? ''),
    bookingNumber: params.bookingNumber?.toUpperCase() ?? '',
    query: fields => record(fields)(Object.fromEntries(url.searchParams), 'query'),
    body: fields => bodyAs(record(fields)),
    bodyAs,
    cutConnection,
  };
}
