import { getFirstDayOfMonth } from './calendar';

it.each([
  ['June 2026 on a Monday', 2026, 5, 0],
  ['March 2026 on a Sunday', 2026, 2, 6],
  ['the month after December 2024 on a Wednesday', 2024, 12, 2],
])('begins %s', (_, year, month, weekday) => {
  expect(getFirstDayOfMonth(year, month)).toBe(weekday);
});
