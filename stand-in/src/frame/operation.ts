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
  /** The server's address as the caller wrote it, for the addresses in an answer. */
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
  /** The work is kept, and the caller gets no answer. */
  cutConnection(): void;
}

export interface Operation<Answer = unknown> {
  route: Route;
  /** Only where the path does not tell. */
  client?: Client;
  bearer: Letter | Letter[];
  /** The record itself, unless told otherwise. */
  refusals?: keyof typeof refusalForms;
  /** In the app's names. To refuse, throw a `Refusal`. No answer gives status 204. */
  answer(call: Call): Answer;
}

// The app's `getCalendarPrices` is the very request of `saleGetCalendarPrices`.
type OperationName = Exclude<APITypes.OperationName, 'getCalendarPrices'>;

/**
 * Each operation has the name of the app's, and answers with the type that the app expects.
 * TypeScript sees a stray field only in a record whose type is written beside it: so write the
 * type wherever an optional field is filled, or its renaming would pass unseen.
 */
export type Operations = {
  [Name in OperationName]?: Operation<APITypes.AnswerOf<Name>>;
};

/** What lies under "/sales" without "/api": web pages, pictures, files. */
export interface Page {
  route: Route;
  show(call: Call): Response;
}
