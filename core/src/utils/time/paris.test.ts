import { inParis, instantOf } from './paris';

it('writes nothing for a date that is missing', () => {
  expect([inParis('').format('HH:mm'), inParis('soon').format()]).toEqual(['', '']);
});

it.each([
  ['in winter', '2026-01-15T23:30:00Z', '2026-01-16 00:30'],
  ['just before summer time', '2026-03-29T00:59:00Z', '2026-03-29 01:59'],
  ['as summer time begins', '2026-03-29T01:00:00Z', '2026-03-29 03:00'],
  ['in an hour that New York skips', '2026-03-08T01:30:00Z', '2026-03-08 02:30'],
  ['on the last evening of summer time', '2026-10-24T22:00:00Z', '2026-10-25 00:00'],
  ['as summer time ends', '2026-10-25T01:00:00Z', '2026-10-25 02:00'],
])('converts to Paris time %s, and back to the instant', (_, instant, shown) => {
  expect(inParis(instant).format('YYYY-MM-DD HH:mm')).toBe(shown);
  expect(instantOf(inParis(instant))).toEqual(new Date(instant));
});
