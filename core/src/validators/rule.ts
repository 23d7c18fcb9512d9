import type { DATE_DISPLAY_FORMAT } from '#core/constants/general';

/** What a rule can see beside its own value. */
export interface Scope {
  /** The record that holds the field, as it was given. */
  parent: Record<string, unknown>;
  context: Record<string, unknown>;
  now: Date;
}

export type Check<Value> = [holds: (value: Value, scope: Scope) => boolean, key?: string];

/** Each text in a rule is the key of the error that the traveller reads when that step fails. */
interface Steps<Type, Value> {
  type: Type;
  emptyIsMissing?: boolean;
  nullIsMissing?: boolean;
  /** A field without it is optional. */
  required?: string;
  /** These values pass without further checks. */
  allow?: readonly unknown[];
  only?: [values: readonly unknown[], key?: string];
  deny?: [values: readonly unknown[], key?: string];
  typeKey?: string;
  /** For the empty text, which a text field refuses unless it allows it. */
  empty?: string;
  /** All of them run and the last failure counts, so their order matters. */
  checks?: readonly Check<Value>[];
}

export type TextRule = Steps<'text', string>;
export type NumberRule = Steps<'number', number>;
export type DateRule = Steps<'date', Date> & { format?: typeof DATE_DISPLAY_FORMAT };
export type RecordRule = Steps<'record', Record<string, unknown>> & { fields?: Fields };
/** Its `items` are one rule for all, or one for each position. */
export type ListRule = Steps<'list', unknown[]> & { items?: Rule | Rule[] };

export type Rule =
  | TextRule
  | NumberRule
  | DateRule
  | RecordRule
  | ListRule
  | Steps<'boolean', boolean>
  | Steps<'any', unknown>;

/** A rule, or a function that chooses one from the other fields and the context. */
export type FieldRule = Rule | ((scope: Scope) => Rule);

/** A rule set. Its fields are tested and reported in this order. */
export type Fields = Record<string, FieldRule>;

export type FieldError = string | Errors | (FieldError | undefined)[];

/** Shaped like the values, with a key at each field that fails. */
export interface Errors {
  [field: string]: FieldError | undefined;
}

export type Validator = (values: unknown) => Errors | undefined;

/** The key of a failure that no form can cause, so it has no text. */
export const NO_KEY = 'unexpectedValue';

export const ANYTHING: Rule = { type: 'any' };

export const resolve = (rule: FieldRule, scope: Scope) =>
  typeof rule === 'function' ? rule(scope) : rule;

export const matches = (pattern: RegExp) => (text: string) => pattern.test(text);
