import { roundPrice } from './price';

it.each([
  [1.005, 1.01],
  [2.675, 2.68],
  [-1.005, -1],
  [10, 10],
  [0.1 + 0.2 - 0.3, 0],
  [-0.001, 0],
  [Infinity, Infinity],
  [undefined, undefined],
])('rounds %s to %s', (price, rounded) => {
  expect(roundPrice(price)).toBe(rounded);
});
