import { getMomentTzDate as day } from '#app/intl';
import { type Month, needsRedraw, weeksOf } from './monthDays';

const startDate = day('2026-06-15');
const priced = (date: string, price: number | null) => ({ [date]: { date, price } });

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-02T23:30:00Z') }));
afterEach(() => jest.useRealTimers());

/** One sign for each of the first ten days: disabled, selected, in range, or plain. */
const drawn = (month: Partial<Month>) =>
  weeksOf({ startDate, ...month })
    .flat()
    .filter(cell => !!cell)
    .slice(0, 10)
    .map(cell => (cell.disabled ? 'x' : cell.selected ? 'O' : cell.highlighted ? '-' : '.'))
    .join('');

it.each([
  ['2026-06-15', 0, 5],
  ['2026-05-31', 4, 0],
  ['2027-02-01', 0, 0],
])('pads the month of %s to whole weeks from Monday', (date, before, after) => {
  const cells = weeksOf({ startDate: day(date) }).flat();
  expect(cells.findIndex(Boolean)).toBe(before);
  expect(cells.reverse().findIndex(Boolean)).toBe(after);
});

it.each<[string, Partial<Month>, string]>([
  ['today in Paris stands in for a missing selection', {}, 'xxO.......'],
  ['past days can be allowed', { allowPastDate: true, noSelectedDay: true }, '..........'],
  [
    'an outbound day ends at the return',
    { direction: 'outbound', selected: day('2026-06-05'), inboundDate: day('2026-06-08') },
    'xx..O--Oxx',
  ],
  [
    'a return starts at the outbound day',
    { direction: 'inbound', selected: day('2026-06-09'), outboundDate: day('2026-06-05') },
    'xxxxO---O.',
  ],
  [
    'the range can be left unmarked',
    { inboundDate: day('2026-06-08'), noSelectedDay: true, noHighlightedDay: true },
    'xx........',
  ],
  ['sales end after 18 months', { startDate: day('2027-12-01') }, '...xxxxxxx'],
])('%s', (_, month, signs) => expect(drawn(month)).toBe(signs));

it('shows a price of 0, and no price on a disabled day', () => {
  const prices = {
    ...priced('2026-06-02', 19),
    ...priced('2026-06-03', 0),
    ...priced('2026-06-04', null),
  };
  const [week = []] = weeksOf({ startDate, prices });
  expect(week.slice(1, 4).map(cell => cell?.price)).toEqual([undefined, 0, undefined]);
});

it.each<[string, Partial<Month>, boolean]>([
  ['equal prices in a new record', { prices: priced('2026-06-20', 19) }, false],
  ['another price', { prices: priced('2026-06-20', 25) }, true],
  ['another fixed end', { outboundDate: day('2026-04-11') }, true],
  ['a selection that moves within an earlier month', { selected: day('2026-05-20') }, false],
  ['a selection that moves into the month', { selected: day('2026-06-20') }, true],
  ['a range that now spans the month', { selected: day('2026-08-20') }, true],
])('decides on a redraw for %s', (_, change, isNeeded) => {
  const before = {
    startDate,
    prices: priced('2026-06-20', 19),
    outboundDate: day('2026-04-10'),
    selected: day('2026-05-10'),
  };
  expect(needsRedraw(before, { ...before, ...change })).toBe(isNeeded);
});
