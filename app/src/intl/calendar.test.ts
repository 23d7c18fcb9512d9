import dayjs from 'dayjs';
import * as calendar from './calendar';

const day = calendar.getMomentTzDate;
const clock = (date: dayjs.Dayjs) => date.format('YYYY-MM-DD HH:mm');

afterEach(() => jest.useRealTimers());

it.each([
  ['2024-03-30T22:59:00Z', '2024-03-30'],
  ['2024-03-30T23:00:00Z', '2024-03-31'],
  ['2024-03-31T21:30:00Z', '2024-03-31'],
  ['2024-03-31T22:30:00Z', '2024-04-01'],
  ['2024-10-26T22:00:00Z', '2024-10-27'],
  ['2024-10-27T22:30:00Z', '2024-10-27'],
  ['2024-10-27T23:00:00Z', '2024-10-28'],
])('at %s it is %s in Paris', (now, today) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(calendar.getFormattedToday()).toBe(today);
  expect(clock(calendar.getToday())).toBe(`${today} 00:00`);
});

it.each([
  ['a day in summer', '2024-07-14', '2024-07-14 02:00'],
  ['a day in winter', '2024-03-10', '2024-03-10 01:00'],
  ['a text with an offset', '2024-07-14T19:30:00-05:00', '2024-07-15 02:30'],
  ['the last minute of winter time', '2024-03-31T00:59:00Z', '2024-03-31 01:59'],
  ['the first of summer time', '2024-03-31T01:00:00Z', '2024-03-31 03:00'],
  ['the last minute of summer time', '2024-10-27T00:59:00Z', '2024-10-27 02:59'],
  ['the first of winter time', '2024-10-27T01:00:00Z', '2024-10-27 02:00'],
  ["a date in the device's zone", dayjs('2024-07-14T22:30:00Z'), '2024-07-15 00:30'],
  ['a date that is in Paris already', day('2024-07-14T21:30:00Z'), '2024-07-14 23:30'],
])('shows %s in Paris time', (_, value, shown) => {
  expect(clock(day(value))).toBe(shown);
});

it.each([
  [2024, 1, 3, 29],
  [2023, 1, 2, 28],
  [2024, 8, 6, 30],
  [2024, 12, 2, 31],
])('month %i/%i begins on weekday %i and has %i days', (year, month, weekday, days) => {
  expect(calendar.getFirstDayOfMonth(year, month)).toBe(weekday);
  expect(calendar.getDaysInMonth(year, month)).toBe(days);
});

it.each([
  ['2024-03-31', '2024-03-01', '2024-03-31', '2024-02-29', '2024-04-30'],
  ['2024-10-27', '2024-10-01', '2024-10-31', '2024-09-27', '2024-11-27'],
  ['2023-01-31', '2023-01-01', '2023-01-31', '2022-12-31', '2023-02-28'],
])('finds the months around %s', (text, first, last, previous, next) => {
  const date = day(text);
  expect(calendar.getFormattedStartOfMonth(date)).toBe(first);
  expect(calendar.getFormattedEndOfMonth(date)).toBe(last);
  expect(calendar.getPreviousMonth(date).format('YYYY-MM-DD')).toBe(previous);
  expect(calendar.getNextMonth(date).format('YYYY-MM-DD')).toBe(next);
});

it.each([
  [day('2024-01-31'), day('2024-03-01'), 2],
  [day('2024-03-01'), day('2024-01-31'), -2],
  [day('2024-12-31'), dayjs('2025-01-01'), 1],
  [undefined, day('2024-03-01'), undefined],
  [day('2024-03-01'), day('soon'), undefined],
])('counts the months between two dates (%#)', (from, to, months) => {
  expect(calendar.getMonthDiffBetweenFirstDayOfMonthOf(from, to)).toBe(months);
});

it('allows the month of the first allowed day, and none before', () => {
  expect(calendar.isPreviousMonthDisabled(day('2024-04-20'), day('2024-04-01'))).toBe(false);
  expect(calendar.isPreviousMonthDisabled(day('2024-04-01'), day('2024-03-31'))).toBe(true);
});

it.each([
  ['fr-FR', 'vendredi 1 mars 2024, 1er'],
  ['fr-BE', 'vendredi 1 mars 2024, 1er'],
  ['en-GB', 'Friday March 1, 2024, 1st'],
  ['es-ES', 'Friday March 1, 2024, 1st'],
])('writes a date under %s as %s', (tag, text) => {
  expect(day('2024-03-01').locale('fr').locale(tag).format('dddd LL, Do')).toBe(text);
});
