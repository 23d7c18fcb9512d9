import type { CalendarModalParams } from '#app/routes';
import {
  type DatePicking,
  isConfirmation,
  startPicking,
  withDates,
  withDirection,
} from './datePicking';
import { listedMonths, monthIndexOf } from './listedMonths';

beforeEach(() => void jest.useFakeTimers({ now: new Date('2026-05-04T00:30:00+02:00') }));

const selectedDate = { outbound: '2026-05-10', inbound: '2026-05-20' };
const opened = (params: Partial<CalendarModalParams> = {}) =>
  startPicking({
    direction: 'outbound',
    selectedDate,
    inboundDate: selectedDate.inbound,
    handleDateChange() {},
    ...params,
  });

type Step = (picking: DatePicking) => DatePicking;

const tap =
  (day: string): Step =>
  picking =>
    withDates(picking, { [picking.direction]: day });
const press =
  (field: 'outbound' | 'inbound'): Step =>
  picking =>
    withDirection(picking, field);

it.each<[string, Step[], (string | undefined)[]]>([
  ['a new outbound day keeps the return', [tap('2026-05-12')], ['2026-05-12', '2026-05-20']],
  [
    'both days are picked in one visit',
    [tap('2026-05-12'), press('inbound'), tap('2026-05-25')],
    ['2026-05-12', '2026-05-25'],
  ],
  [
    'a look back at the outbound day loses nothing',
    [press('inbound'), tap('2026-05-25'), press('outbound')],
    ['2026-05-10', '2026-05-25'],
  ],
  [
    'a press on the field that is active already loses nothing',
    [press('outbound'), press('inbound'), press('inbound')],
    ['2026-05-10', '2026-05-20'],
  ],
])('%s', (_, steps, dates) => {
  const { selection } = steps.reduce((picking, step) => step(picking), opened());
  expect([selection.outbound, selection.inbound]).toEqual(dates);
});

it('opens on today in Paris when the day has passed', () => {
  expect(opened({ selectedDate: { outbound: '2026-05-03' } }).selection.outbound).toBe(
    '2026-05-04',
  );
});

it('confirms the outbound day at the first tap on it, and the return at the second', () => {
  const inbound = opened({ direction: 'inbound', inboundDate: undefined });

  expect(isConfirmation(opened(), '2026-05-10')).toBe(true);
  expect(isConfirmation(inbound, '2026-05-20')).toBe(false);
  expect(isConfirmation(tap('2026-05-20')(inbound), '2026-05-20')).toBe(true);
});

it.each([
  [undefined, '2026-05-04', '2027-10-31'],
  ['2027-02-14', '2027-02-14', '2027-10-31'],
  ['2030-01-05', '2030-01-05', '2030-01-31'],
])('from %s the months ask for the prices of %s to %s', (firstDay, begin, end) => {
  const months = listedMonths(firstDay);
  expect([months[0]?.begin, months.at(-1)?.end]).toEqual([begin, end]);
});

it.each([
  [undefined, 0],
  ['2026-03-01', 0],
  ['2027-01-31', 8],
  ['2030-01-01', 17],
])('the list for %s opens on month %i', (date, index) => {
  expect(monthIndexOf(listedMonths(), date)).toBe(index);
});
