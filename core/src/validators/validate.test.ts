import { type Fields, NO_KEY, type Rule } from './rule';
import { isValid, validateWithSchema } from './validate';

const keyOf = (rule: Rule, field: unknown) => validateWithSchema({ field: rule }, { field })?.field;

const word: Rule = {
  type: 'text',
  required: 'missing',
  typeKey: 'type',
  empty: 'empty',
  checks: [
    [text => text.length > 2, 'short'],
    [text => !/\d/.test(text), 'digit'],
  ],
};
const two: Rule = { type: 'number', typeKey: 'type', only: [[2], 'other'] };
const yes: Rule = { type: 'boolean', typeKey: 'type', deny: [[false], 'no'] };
const date: Rule = { type: 'date', typeKey: 'type' };
const typedDate: Rule = { ...date, format: 'DD/MM/YYYY' };

it.each<[string, Rule, unknown, string | undefined]>([
  ['a missing value', word, undefined, 'missing'],
  ['a missing value that is optional', two, undefined, undefined],
  ['null, which is not missing', word, null, 'type'],
  ['null where it counts as missing', { ...word, nullIsMissing: true }, null, 'missing'],
  ['the empty text, before any check', word, '', 'empty'],
  ['the empty text where it counts as missing', { ...word, emptyIsMissing: true }, '', 'missing'],
  ['an allowed value, whatever its type', { ...word, allow: [null] }, null, undefined],
  ['one failing check', word, 'ab', 'short'],
  ['two failing checks: the last', word, '1', 'digit'],
  ['a check without a key', { type: 'any', checks: [[() => false]] }, 1, NO_KEY],
  ['a value outside the set', two, 3, 'other'],
  ['a value outside the set and of the wrong type', two, 'three', 'type'],
  ['a refused value that fails a check too', { ...word, deny: [['no'], 'denied'] }, 'no', 'short'],
  ['a refused value outside the set', { ...two, deny: [[3], 'denied'] }, 3, 'denied'],
  ['a number in a text', two, '2.0', undefined],
  ['the empty text, which is not 0', two, '', 'type'],
  ['a number in hexadecimal', two, '0x2', 'type'],
  ['not a number', two, NaN, 'type'],
  ['a boolean in a text', yes, 'FALSE', 'no'],
  ['1, which is not true', yes, 1, 'type'],
  ['a date in milliseconds', date, 0, undefined],
  ['a date with a time and a zone', date, '2027-05-01T07:04:00+02:00', undefined],
  ['a day that does not exist', date, '2027-02-31', 'type'],
  ['a date in words', date, 'May 1, 2027', 'type'],
  ['a typed leap day', typedDate, '29/02/2000', undefined],
  ['a typed day that does not exist', typedDate, '31/02/2000', 'type'],
  ['a typed day of one digit', typedDate, '1/02/2000', 'type'],
  ['a list for a record', { type: 'record', typeKey: 'type' }, [], 'type'],
])('judges %s', (_, rule, value, key) => {
  expect(keyOf(rule, value)).toBe(key);
});

describe('records and lists', () => {
  const pair: Rule = {
    type: 'record',
    fields: { first: word, second: word },
    checks: [[({ first, second }) => first !== second, 'same']],
  };
  const pairs: Rule = { type: 'list', items: pair, checks: [[list => list.length < 4, 'long']] };

  it('reports at the position, and on a record as a whole only when its fields pass', () => {
    const twins = (name: string) => ({ first: name, second: name });

    expect(keyOf(pairs, [{ first: 'abc', second: 'def' }, twins('a'), twins('abc')])).toEqual([
      undefined,
      { first: 'short', second: 'short' },
      'same',
    ]);
    expect(keyOf(pairs, [undefined])).toEqual([NO_KEY]);
    expect(keyOf(pairs, [{}, {}, {}, {}])).toBe('long');
  });

  it('lists the failures in the order of the rules', () => {
    const errors = validateWithSchema({ b: word, a: word }, { a: '', b: '' });

    expect(Object.keys(errors ?? {})).toEqual(['b', 'a']);
  });

  it('chooses a rule by the siblings and the context', () => {
    const fields: Fields = {
      name: ({ parent, context }) => (parent.age === context.age ? word : { type: 'any' }),
    };

    expect(validateWithSchema(fields, { age: 1 }, { context: { age: 1 } })).toEqual({
      name: 'missing',
    });
    expect(validateWithSchema(fields, { age: 2 }, { context: { age: 1 } })).toBeUndefined();
  });

  it.each(['extra', 'constructor', '__proto__'])('refuses the key %s only when told to', key => {
    const values = JSON.parse(`{ "${key}": 1 }`);

    expect(validateWithSchema({}, values)).toBeUndefined();
    expect(Object.keys(validateWithSchema({}, values, { allowUnknown: false }) ?? {})).toEqual([
      key,
    ]);
  });
});

it('treats any error record as a failure, even an empty one', () => {
  const differs = (first: number, second: number) => (first === second ? undefined : {});

  expect([isValid(differs, 1, 1), isValid(differs, 1, 2)]).toEqual([true, false]);
});
