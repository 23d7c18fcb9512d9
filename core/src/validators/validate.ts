import { now } from '#core/utils/time/clock';
import {
  asBoolean,
  asDate,
  asNumber,
  asTypedDate,
  fieldsOf,
  isDate,
  isNumber,
  isRecord,
  isText,
} from './conversions';
import {
  ANYTHING,
  type Check,
  type Errors,
  type FieldError,
  type Fields,
  type ListRule,
  NO_KEY,
  resolve,
  type Rule,
  type Scope,
  type Validator,
} from './rule';

interface Options {
  /** False makes a failure of each key that the rules do not name. */
  allowUnknown?: boolean;
  context?: Scope['context'];
}

type Run = Scope & { allowUnknown: boolean };

export function validateWithSchema(
  fields: Fields,
  values: unknown,
  { allowUnknown = true, context = {} }: Options = {},
): Errors | undefined {
  const errors = testFields(fields, {
    parent: fieldsOf(values),
    context,
    now: now(),
    allowUnknown,
  });
  return errors ?? (isRecord(values) ? undefined : { values: NO_KEY });
}

export const validatorOf =
  (fields: Fields, options?: Options): Validator =>
  values =>
    validateWithSchema(fields, values, options);

export const isValid = <Value, Rest extends unknown[]>(
  validator: (value: Value, ...rest: Rest) => unknown,
  value: Value,
  ...rest: Rest
) => validator(value, ...rest) === undefined;

function testFields(fields: Fields, run: Run): Errors | undefined {
  const unknownNames = run.allowUnknown
    ? []
    : Object.keys(run.parent).filter(name => !Object.hasOwn(fields, name));

  const failures = [
    ...Object.entries(fields).map(([name, rule]) => [
      name,
      testValue(resolve(rule, run), run.parent[name], run),
    ]),
    ...unknownNames.map(name => [name, NO_KEY]),
  ].filter(([, error]) => error !== undefined);

  return failures.length > 0 ? Object.fromEntries(failures) : undefined;
}

function testValue(rule: Rule, given: unknown, run: Run): FieldError | undefined {
  const value = convert(rule, given);

  if (isMissing(rule, value)) return rule.required;
  if (rule.allow?.includes(value)) return undefined;
  return testContent(rule, value, run) ?? testSets(rule, value);
}

function convert(rule: Rule, value: unknown) {
  if (rule.type === 'number') return asNumber(value);
  if (rule.type === 'boolean') return asBoolean(value);
  if (rule.type === 'date') return rule.format ? asTypedDate(value) : asDate(value);
  return value;
}

const isMissing = ({ emptyIsMissing, nullIsMissing }: Rule, value: unknown) =>
  value === undefined || (emptyIsMissing && value === '') || (nullIsMissing && value === null);

function testSets({ only, deny }: Rule, value: unknown) {
  if (deny?.[0].includes(value)) return deny[1] ?? NO_KEY;
  if (only && !only[0].includes(value)) return only[1] ?? NO_KEY;
  return undefined;
}

/** Checks the type first, then the constraints for a value of that type. */
function testContent(rule: Rule, value: unknown, run: Run) {
  const wrongType = rule.typeKey ?? NO_KEY;

  switch (rule.type) {
    case 'text':
      if (!isText(value)) return wrongType;
      return value === '' ? (rule.empty ?? NO_KEY) : lastFailure(rule.checks, value, run);
    case 'number':
      return isNumber(value) ? lastFailure(rule.checks, value, run) : wrongType;
    case 'boolean':
      return typeof value === 'boolean' ? lastFailure(rule.checks, value, run) : wrongType;
    case 'date':
      return isDate(value) ? lastFailure(rule.checks, value, run) : wrongType;
    case 'record':
      if (!isRecord(value)) return wrongType;
      return (
        (rule.fields && testFields(rule.fields, { ...run, parent: value })) ??
        lastFailure(rule.checks, value, run)
      );
    case 'list':
      if (!Array.isArray(value)) return wrongType;
      return lastFailure(rule.checks, value, run) ?? testItems(rule, value, run);
    case 'any':
      return lastFailure(rule.checks, value, run);
  }
}

function lastFailure<Value>(checks: readonly Check<Value>[] = [], value: Value, scope: Scope) {
  const failure = checks.filter(([holds]) => !holds(value, scope)).at(-1);
  return failure && (failure[1] ?? NO_KEY);
}

function testItems({ items }: ListRule, list: unknown[], run: Run) {
  const errors: FieldError[] = [];

  for (const [position, item] of list.entries()) {
    const rule = (Array.isArray(items) ? items[position] : items) ?? ANYTHING;
    // A field can be optional, but a list has no gaps.
    const error = item === undefined ? NO_KEY : testValue(rule, item, run);
    if (error) errors[position] = error;
  }
  return errors.length > 0 ? errors : undefined;
}
