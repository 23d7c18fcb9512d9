import { luggagePrompt } from './luggagePrompt';

const on = (date: string, children?: object) => ({ date, passengersSummary: { children } });

it.each([
  ['a family with luggage', { outbound: on('2026-06-01', {}) }, true, 'POPBAG_AR'],
  [
    'a family away for a week',
    { outbound: on('2026-06-01', {}), inbound: on('2026-06-08', {}) },
    false,
    'POPBAG_CHD',
  ],
  [
    'a stay of four days',
    { outbound: on('2026-06-01'), inbound: on('2026-06-05') },
    false,
    'POPBAG_WE',
  ],
  [
    'a stay of three days',
    { outbound: on('2026-06-01'), inbound: on('2026-06-04') },
    false,
    'POPBAG_GLOB',
  ],
  ['a one-way trip', { outbound: on('2026-06-01') }, false, 'POPBAG_GLOB'],
])('suggests luggage to %s', (_, recap, hasLuggage, block) => {
  expect(luggagePrompt(recap, hasLuggage).block).toBe(block);
});
