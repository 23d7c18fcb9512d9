import { date } from './date';

const setClock = (time: string) => jest.useFakeTimers({ now: new Date(time) });
afterEach(() => jest.useRealTimers());

describe('days around a date', () => {
  it.each([
    ['late in the evening', '2026-05-31T23:30', ['05-29', '05-30', '05-31', '06-01', '06-02']],
    ['when the clocks change', '2026-11-01', ['10-30', '10-31', '11-01', '11-02', '11-03']],
  ])('are whole days %s', (_, day, days) => {
    expect(date.getDateRangeAround(day, 2)).toEqual(days.map(rest => `2026-${rest}`));
  });

  it('may be one, or ten on each side', () => {
    expect(date.getDateRange('2026-05-01', '2026-05-01T18:00')).toEqual(['2026-05-01']);
    expect(date.getDateRangeAround('2026-05-01', 10)).toHaveLength(21);
  });

  it.each([
    ['amplitude should be greater than 0', () => date.getDateRangeAround('2026-05-01', 0)],
    ['amplitude should be lower than 10', () => date.getDateRangeAround('2026-05-01', 11)],
    ['invalid date', () => date.getDateRangeAround('2026-02-31', 2)],
    ['invalid begin date', () => date.getDateRange('soon', 'later')],
    ['invalid end date', () => date.getDateRange('2026-05-01', '')],
    [
      'begin date should be before end date',
      () => date.getDateRange('2026-05-01T18:00', '2026-05-01T09:00'),
    ],
  ])('are refused with "%s"', (failure, ask) => {
    expect(ask).toThrow(failure);
  });
});

it.each([
  ['12/05/1990', '1990-05-12'],
  ['12-05-1990', '1990-05-12'],
  ['12051990', '1990-05-12'],
  ['1/5/1990', '1990-05-01'],
  ['29/02/2000', '2000-02-29'],
  ['31/02/2000', null],
  ['01/13/2000', null],
  ['12/1990', null],
  ['', null],
])('sends the birth date "%s" as %s', (typed, sent) => {
  expect(date.formatBirthdateToISO(typed)).toBe(sent);
});

it.each([
  ['1990-05-12', '12/05/1990'],
  ['1990-05-12T00:00:00+02:00', '12/05/1990'],
  ['1990-02-31', null],
  [null, null],
])('shows the birth date %s as %s', (received, shown) => {
  expect(date.formatISOToBirthdate(received)).toBe(shown);
});

it.each([
  ['00:01:00.900', 'night'],
  ['00:01:01', 'day'],
  ['17:58:59', 'day'],
  ['17:59:00', 'night'],
])("greets at %s on the device's clock with %s", (time, key) => {
  setClock(`2026-05-01T${time}`);
  expect(date.getCurrentGreetingKey()).toBe(key);
});

it('counts down to a moment, and past it', () => {
  setClock('2026-05-01T00:00:00Z');
  expect(date.getRemainingTimeAsString('2026-05-02T02:03:04Z')).toBe('01020304');
  expect(date.getRemainingTimeAsString('2026-04-30T23:58:30Z')).toBe('0000-1-30');
  expect(date.getTimeUntilExpirationTimer('2026-05-01T00:04:00Z', new Date())).toBe(-60_000);
});

it.each([
  ['that has passed', '2026-05-07', '2026-05-09', '2026-05-10', '2026-05-12'],
  ["of the device's today", '2026-05-09', undefined, '2026-05-10', undefined],
  ['still ahead', '2026-10-30', '2026-11-03', '2026-10-30', '2026-11-03'],
  ['without an outbound', undefined, '2026-06-01', '2026-05-10', '2026-05-10'],
])(
  'restores a search %s just after midnight in Paris',
  (_, out, back, outboundDate, inboundDate) => {
    setClock('2026-05-10T00:10:00+02:00');
    expect(date.generateOutboundAndInboundDates(out, back)).toEqual({ outboundDate, inboundDate });
  },
);
