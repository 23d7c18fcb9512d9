import { encodeSegment } from '#core/api/address';
import type { SearchedPassenger } from '#core/api/bodies';
import type { Http, RequestOptions } from '#core/api/http';
import type { Token } from '#core/api/records';
import type { Shape } from '#core/api/shapes/shape';

export type Requests = ReturnType<typeof requests>;

const ofBooking = (pattern: string, bookingNumber: string) =>
  pattern.replace('{bookingNumber}', () => encodeSegment(String(bookingNumber)));

/** Half of the operations take token, booking number, body and language, in this order. */
export const requests = (http: Http) => ({
  get: <Data>(path: string, options: RequestOptions<Data>) => http<Data>('GET', path, options),
  post: <Data>(path: string, options: RequestOptions<Data>) => http<Data>('POST', path, options),
  put: <Data>(path: string, options: RequestOptions<Data>) => http<Data>('PUT', path, options),
  remove: <Data>(path: string, options: RequestOptions<Data>) =>
    http<Data>('DELETE', path, options),

  read:
    <Data>(path: string, shape: Shape<Data | undefined>) =>
    (token: Token, language?: string) =>
      http<Data>('GET', path, { token, language, shape }),
  send:
    <Body, Data>(path: string, shape: Shape<Data | undefined>) =>
    (token: Token, body: Body, language?: string) =>
      http<Data>('POST', path, { token, language, body, shape }),
  readBooking:
    <Data>(pattern: string, shape: Shape<Data | undefined>) =>
    (token: Token, bookingNumber: string, language?: string) =>
      http<Data>('GET', ofBooking(pattern, bookingNumber), { token, language, shape }),
  sendBooking:
    <Body, Data>(pattern: string, shape: Shape<Data | undefined>) =>
    (token: Token, bookingNumber: string, body: Body, language?: string) =>
      http<Data>('POST', ofBooking(pattern, bookingNumber), { token, language, body, shape }),
});

/** Adults before children. */
export const withSortedPassengers = <Params extends { passengers?: SearchedPassenger[] }>(
  params: Params,
) => ({
  ...params,
  passengers: [...(params.passengers ?? [])].sort((a, b) => a.type.localeCompare(b.type)),
});
