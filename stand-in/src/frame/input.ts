import { first } from './lists';
import { refuse } from './refusal';

/** Returns the value with its type, or refuses the request with a sentence that names the field. */
export type Check<Value> = (value: unknown, name: string) => Value;
export type Fields = Record<string, Check<unknown>>;
export type Checked<Shape extends Fields> = { [Key in keyof Shape]: ReturnType<Shape[Key]> };

const check =
  <Value>(wanted: string, holds: (value: unknown) => value is Value): Check<Value> =>
  (value, name) =>
    holds(value) ? value : refuse(400, `${name} must be ${wanted}`);

/** Narrows a check by one more rule. */
export const where =
  <Value>(base: Check<Value>, wanted: string, holds: (value: Value) => boolean): Check<Value> =>
  (value, name) => {
    const checked = base(value, name);
    return holds(checked) ? checked : refuse(400, `${name} must be ${wanted}`);
  };

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const anything: Check<unknown> = value => value;
export const anyRecord = check('a record', isRecord);
export const flag = check('true or false', value => typeof value === 'boolean');
export const number = check('a number', value => typeof value === 'number');
export const text = check('a text', value => typeof value === 'string');
export const filledText = where(text, 'filled in', value => value.trim() !== '');

export const matching = (pattern: RegExp, wanted: string) =>
  where(text, wanted, value => pattern.test(value));

export const integer = (min = -Infinity, max = Infinity) =>
  where(
    number,
    `a whole number${min > -Infinity ? ` from ${min}` : ''}${max < Infinity ? ` up to ${max}` : ''}`,
    value => Number.isInteger(value) && value >= min && value <= max,
  );

export const oneOf = <const Value>(...values: Value[]) =>
  check(`one of ${values.join(', ')}`, (value): value is Value => values.some(v => v === value));

export const keyOf = <Key extends string>(table: Record<Key, unknown>) =>
  oneOf(...(Object.keys(table) as Key[]));

export const direction = oneOf('outbound', 'inbound');

export const day = where(
  matching(/^\d{4}-\d\d-\d\d$/, 'a day, YYYY-MM-DD'),
  'a day that exists',
  value => new Date(value).toJSON()?.startsWith(value),
);

const instant = where(
  text,
  'a date with a time',
  value => /^\d{4}-\d\d-\d\dT/.test(value) && !Number.isNaN(Date.parse(value)),
);

export const time: Check<number> = (value, name) => Date.parse(instant(value, name));

export const EMAIL = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/;

/** In lower case, so that two spellings of one address are equal. */
export const email: Check<string> = (value, name) =>
  matching(EMAIL, 'an email address')(text(value, name).trim().toLowerCase(), name);

/** A missing field and null are the same. */
export const optional =
  <Value>(base: Check<Value>): Check<Value | undefined> =>
  (value, name) =>
    value === undefined || value === null ? undefined : base(value, name);

/** For fields in which the app also sends "" for nothing. */
export const orEmpty =
  <Value>(base: Check<Value>): Check<Value | undefined> =>
  (value, name) =>
    value === '' ? undefined : optional(base)(value, name);

/** Missing, null and "" all give null. */
export const orNull =
  <Value>(base: Check<Value>): Check<Value | null> =>
  (value, name) =>
    orEmpty(base)(value, name) ?? null;

export const withDefault =
  <Value>(base: Check<Value>, fallback: NoInfer<Value>): Check<Value> =>
  (value, name) =>
    optional(base)(value, name) ?? fallback;

export const listOf =
  <Item>(item: Check<Item>): Check<Item[]> =>
  (value, name) =>
    check('a list', Array.isArray)(value, name).map((each, at) => item(each, `${name}[${at}]`));

export const listBetween = <Item>(least: number, most: number, item: Check<Item>) =>
  where(
    listOf(item),
    `a list of ${least} to ${most}`,
    ({ length }) => length >= least && length <= most,
  );

/** A list with one item, as that item. */
export const single =
  <Item>(item: Check<Item>): Check<Item> =>
  (value, name) =>
    first(listBetween(1, 1, item)(value, name));

/**
 * A list that the app sends back unchanged. Only its shape is checked: the values come from the
 * booking.
 */
export const echoed = listOf(anyRecord);

/** Returns the named fields that are there, and no others. */
export const record =
  <Shape extends Fields>(fields: Shape): Check<Checked<Shape>> =>
  (value, name) => {
    const given = anyRecord(value, name);
    const entries = Object.entries(fields).map(([key, field]) => [
      key,
      field(given[key], `${name}.${key}`),
    ]);
    return Object.fromEntries(entries.filter(([, each]) => each !== undefined));
  };
