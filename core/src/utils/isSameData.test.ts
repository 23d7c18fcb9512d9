import { isSameData } from './isSameData';

const noon = new Date(2026, 3, 5, 12);

it.each<[string, unknown, unknown, boolean]>([
  ['keys in another order', { a: 1, b: [2] }, { b: [2], a: 1 }, true],
  ['a key without a value', { a: 1, b: undefined }, { a: 1 }, true],
  ['a further key', { a: 1 }, { a: 1, b: null }, false],
  ['a longer list', [1], [1, 2], false],
  ['another value deep inside', { a: [{ b: 1 }] }, { a: [{ b: 2 }] }, false],
  ['equal dates', noon, new Date(noon), true],
  ['different dates', noon, new Date(0), false],
  ['nothing and an empty object', null, {}, false],
])('compares by content: %s', (_, one, other, isSame) => {
  expect([isSameData(one, other), isSameData(other, one)]).toEqual([isSame, isSame]);
});
