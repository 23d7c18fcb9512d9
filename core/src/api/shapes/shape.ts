// What the back end leaves out, or sends as null, gets its plain value where it enters the app: an
// empty list, an empty text, no amount. So the types hold, and no screen needs a guard. A response
// that lacks what the app cannot do without counts as failed: stored, it would replace good data.

import { asNumber, isNumber } from '#core/validators/conversions';

/** Gives a value the form that its type promises, or throws a `WrongShape`. */
export type Shape<Value = unknown> = (value: unknown) => Value;

export class WrongShape extends Error {}

export const refuse = (): never => {
  throw new WrongShape();
};

/** Nothing, if the value is refused. */
export function fit<Value>(shape: Shape<Value>, value: unknown) {
  try {
    return { data: shape(value) };
  } catch (failure) {
    if (failure instanceof WrongShape) return undefined;
    throw failure;
  }
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A number is a text without its quotes. */
export const text = <Text extends string>(value: unknown) =>
  (typeof value === 'string' || typeof value === 'number' ? String(value) : '') as Text;

export const filledText = <Text extends string>(value: unknown) => text<Text>(value) || refuse();

/** For what nobody reads, and for what its reader checks. */
export const asSent = <Value>(value: unknown) => value as Value;

/** Unset when it is no number, so that nothing adds it up or shows it. It may come as a text. */
export function amount(value: unknown) {
  const number = asNumber(value);
  return isNumber(number) ? number : undefined;
}

export const count = (value: unknown) => amount(value) ?? 0;

/** For a field in which null has a meaning. */
export const orNull =
  <Value>(shape: Shape<Value>): Shape<NonNullable<Value> | null> =>
  value =>
    (isMissing(value) ? null : shape(value)) ?? null;

export const optional =
  <Value>(shape: Shape<Value>): Shape<Value | undefined> =>
  value =>
    isMissing(value) ? undefined : shape(value);

const isMissing = (value: unknown) => value === undefined || value === null;

export const listOf =
  <Item>(item: Shape<Item>): Shape<Item[]> =>
  value =>
    Array.isArray(value) ? value.filter(each => !isMissing(each)).map(item) : [];

export const texts = listOf(text<string>);

/** A list that must be there, with so many items. */
export const wholeList =
  <Item>(item: Shape<Item>, least = 0): Shape<Item[]> =>
  value =>
    Array.isArray(value) && value.length >= least ? value.map(item) : refuse();

/** A whole response that is a list. Without a body, the worker judges it. */
export const listResponse = <Item>(item: Shape<Item>) => optional(wholeList(item));

/** A flag, and a text that may be missing, do no harm as null. */
type IsHarmless<Value> = [Value] extends [boolean | null | undefined]
  ? true
  : [Value] extends [string]
    ? false
    : [Value] extends [string | null | undefined]
      ? true
      : false;

type HarmfulKey<Item> = {
  [Key in keyof Item]-?: IsHarmless<Item[Key]> extends true ? never : Key;
}[keyof Item];

type Fields<Item> = { [Key in HarmfulKey<Item>]: Shape<Item[Key]> } & {
  [Key in keyof Item]?: Shape<Item[Key]>;
};

/**
 * Fields that it does not name stay as they are. It completes the record itself: nobody else holds a
 * response that has just been read, and copying hundreds of trains takes time.
 */
export const record = <Item extends object>(fields: Fields<Item>): Shape<Item> => {
  const shapes = Object.entries<Shape>(fields);
  return value => {
    if (!isRecord(value)) return refuse();

    for (const [name, shape] of shapes) {
      const sent = value[name];
      const field = shape(sent);
      if (field !== sent) value[name] = field;
    }
    return value as Item;
  };
};

/** Anything but a record counts as none: an optional field never fails the whole response. */
export const optionalRecord =
  <Item extends object>(shape: Shape<Item>): Shape<Item | undefined> =>
  value =>
    isRecord(value) ? shape(value) : undefined;

export const recordOrNull = <Item extends object>(fields: Fields<Item>): Shape<Item | null> =>
  orNull(optionalRecord(record(fields)));

/** A record that may be missing: its fields then have their plain values. */
export const plainRecord = <Item extends object>(fields: Fields<Item>): Shape<Item> => {
  const shape = record(fields);
  return value => shape(isRecord(value) ? value : {});
};
