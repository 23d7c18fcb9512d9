import type { StopEvent } from '#core/api/records';
import {
  generateJourneySearchDeeplink,
  getTrafficInfoItemDisplayedBadge,
  getTrafficInfoTomorrowFormatted,
} from './trafficInfo';

beforeAll(() => jest.useFakeTimers({ now: new Date('2026-05-01T05:00:00+02:00') }));

const AHEAD = '2026-05-01T05:10:00+02:00';
const PASSED = '2026-05-01T04:50:00+02:00';
const onTime: StopEvent = { time: AHEAD, realTime: AHEAD, blocked: false };
const late = (delay: number, realTime = AHEAD) => ({
  ...onTime,
  realTime,
  event: { delay, message: 'Works' },
});
const stop = (uicCode: string, arrival = onTime) => ({
  station: { name: 'Melun', uicCode },
  arrival,
  departure: onTime,
  platform: null,
});

it.each<[string, StopEvent, StopEvent, StopEvent, object]>([
  ['on time', onTime, late(0), onTime, { type: 'onTime' }],
  ['late in between', onTime, late(5), onTime, { type: 'onTimeWithDisruption' }],
  ['late and still there', late(12), onTime, late(25), { at: 'departure', delay: 12 }],
  ['late and under way', late(12, PASSED), onTime, late(25), { at: 'arrival', delay: 25 }],
  ['making up for its delay', late(12, PASSED), onTime, onTime, { at: 'departure', delay: 12 }],
  [
    'late and ending early',
    late(12),
    onTime,
    { ...onTime, blocked: true, messageTitle: 'Ends early' },
    { type: 'blocked', title: 'Ends early', message: 'Works' },
  ],
])('marks a train that is %s', (_, departure, between, arrival, badge) => {
  const stops = [stop('1', between)];
  expect(getTrafficInfoItemDisplayedBadge(departure, arrival, stops)).toMatchObject(badge);
});

it('takes tomorrow from the calendar in Paris, which is a day ahead of the device', () => {
  expect(getTrafficInfoTomorrowFormatted()).toBe('2026-05-02');
});

it('lets no station code add a parameter to the search link', () => {
  const stops = { departureStop: stop('1&target=x'), arrivalStop: stop('2') };
  expect(generateJourneySearchDeeplink({ ...stops, circulationDate: '2026-05-01' })).toBe(
    'orientation/deep-link/?target=routes&origin=1%26target%3Dx&destination=2&outboundDate=2026-05-01&passengers[0][type]=A',
  );
});
