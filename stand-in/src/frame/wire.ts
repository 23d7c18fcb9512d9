import { Utils } from '@zenta/core';
import { refuse } from './refusal';

const { camelCaseKeys, snakeCaseKeys, camelCaseExceptions, snakeCaseExceptions } = Utils.transform;

export const toWire = (value: unknown): unknown =>
  snakeCaseKeys(value, camelCaseExceptions, ['seatmapsAvailable']);

export const fromWire = (value: unknown): unknown =>
  camelCaseKeys(value, snakeCaseExceptions, ['seatmaps_available']);

export function parseJson(text: string): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return refuse(400, 'The body is no JSON text');
  }
}

export const json = (body: unknown, status = 200) =>
  new Response(JSON.stringify(body), {
    status,
    headers: { 'Content-Type': 'application/json; charset=utf-8', 'Cache-Control': 'no-store' },
  });

/** Errors need these headers too, or a browser reports them to the app as a network failure. */
export function allowOrigin({ headers }: Response, request: Request, appOrigins: string[]) {
  headers.append('Vary', 'Origin');
  const origin = request.headers.get('Origin');
  if (!origin || !appOrigins.includes(origin)) return;

  headers.set('Access-Control-Allow-Origin', origin);
  headers.set('Access-Control-Allow-Credentials', 'true');
  headers.set('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE');
  headers.set(
    'Access-Control-Allow-Headers',
    'Authorization, Content-Language, Content-Type, Accept',
  );
  headers.set('Access-Control-Expose-Headers', 'Date');
}
