import { disabledArrows, offerOf, recordsOfAllPairs } from './pivotRules';
import { calculatePivotDates } from './pivotUtils';

const may = (day: number) => `2026-05-${day}`;

it.each<[string, number, number, string[]]>([
  ['far ahead', 20, 25, []],
  ['whose departures begin tomorrow', 13, 25, []],
  ['whose departures begin today', 12, 25, ['up']],
  ['that both begin in the past', 11, 11, ['left', 'up']],
  ['whose last return follows the first departure', 23, 20, []],
  ['whose last return is on the day of the first departure', 24, 20, ['left', 'down']],
])('windows %s', (_, outbound, inbound, expected) => {
  const arrows = disabledArrows(calculatePivotDates(may(outbound), may(inbound)), may(10));

  expect(Object.entries(arrows).flatMap(([name, isOff]) => (isOff ? name : []))).toEqual(expected);
});

it.each<[string, number | null, number, boolean, number?]>([
  ['that is free', 0, 20, true],
  ['that begins today', 30, 20, true, 15],
  ['whose first day has passed', 30, 20, false, 16],
  ['on the same day', 30, 15, true],
  ['without a price', null, 20, false],
  ['that ends before it begins', 30, 14, false],
])('a round trip %s', (_, price, inbound, isOffered, today = 10) => {
  const cell = { price, outboundDate: may(15), inboundDate: may(inbound) };
  expect(!!offerOf(cell, may(today))).toBe(isOffered);
});

it('keeps the prices of an incomplete response under their own dates', () => {
  const flags = { isBestPrice: false, isPromo: false };
  const records = recordsOfAllPairs(calculatePivotDates(may(12), may(20)), [
    { ...flags, outboundDate: may(10), inboundDate: may(17), price: 10 },
    { ...flags, outboundDate: may(10), inboundDate: may(20), price: 42 },
  ]);

  expect(records).toHaveLength(25);
  expect(records.slice(0, 5).map(({ price }) => price)).toEqual([null, null, 42, null, null]);
});
