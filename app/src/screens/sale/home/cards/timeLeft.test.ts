import { timeLeft } from './timeLeft';

const end = new Date('2026-12-31T23:00:00Z');
const DAY_S = 86_400;

it.each([
  [100 * DAY_S, undefined],
  [100 * DAY_S - 1, { days: 99, hours: 23, minutes: 59, seconds: 59 }],
  [0.2, { days: 0, hours: 0, minutes: 0, seconds: 1 }],
  [0, 'completed'],
  [-DAY_S, 'completed'],
])('%f seconds before its end a countdown shows %j', (seconds, shown) => {
  expect(timeLeft(new Date(end.getTime() - seconds * 1000), end)).toEqual(shown);
});

it('shows nothing for an end that is no date', () => {
  expect(timeLeft(end, new Date('soon'))).toBeUndefined();
});
