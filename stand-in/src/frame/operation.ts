import type { APITypes } from '@zenta/core';
import type { Caller, Letter } from './bearers';
import type { Cookies } from './cookies';
import type { Check, Checked, Fields } from './input';
import type { refusalForms } from './refusal';
import type { Client, Route } from './routing';
import type { World } from './world';

export type Language = 'fr' | 'en';

/** The arguments of `t`, for tables of texts. */
export type Words = readonly [french: string, english: string];

/** One request, as an operation or a page sees it. */
export interface Call extends World {
  caller: Caller;
  /** The text after "Bearer ". */
  bearer?: string;
  cookies: Cookies;
  /** The server's address as the caller wrote it, for the addresses in a response. */
  origin: string;
  url: URL;
  language: Language;
  t(french: string, english: string): string;
  /** The value of a placeholder of the route. */
  param(name: string): string;
  /** From the path, in capitals; "" when the route has none. */
  bookingNumber: string;
  query<Shape extends Fields>(fields: Shape): Checked<Shape>;
  body<Shape extends Fields>(fields: Shape): Checked<Shape>;
  /** For a body that is no record. */
  bodyAs<Value>(check: Check<Value>): Value;
  /** The changes are kept, but the caller gets no response. */
  cutConnection(): void;
}

export interface Operation<Data = unknown> {
  route: Route;
  /** Needed only where the path does not determine it. */
  client?: Client;
  bearer: Letter | Letter[];
  /** By default, the record itself. */
  refusals?: keyof typeof refusalForms;
  /** In the app's names. To refuse, throw a `Refusal`. Returning nothing gives status 204. */
  handle(call: Call): Data;
}

// The app's `getCalendarPrices` sends the same request as `saleGetCalendarPrices`.
type OperationName = Exclude<APITypes.OperationName, 'getCalendarPrices'>;

/**
 * Each operation has the same name as in the app, and returns the type that the app expects.
 * TypeScript reports excess fields only in a literal with an explicit type. So write the type
 * wherever an optional field is set, or renaming that field would go unnoticed.
 */
export type Operations = {
  [Name in OperationName]?: Operation<APITypes.DataOf<Name>>;
};

/** What lies under "/sales" without "/api": web pages, pictures, files. */
export interface Page {
  route: Route;
  show(call: Call): Response;
}
