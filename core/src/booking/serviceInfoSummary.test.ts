import type { StopEvent } from '#core/api/records';
import { getServiceInfoSummary } from './serviceInfoSummary';

const DAY = '2027-05-01';
const TIME = '2027-05-01T08:00:00+02:00';
const onTime: StopEvent = { time: TIME, realTime: TIME, blocked: false };
const late = (delay: number) => ({ ...onTime, event: { delay, message: 'Works' } });
const blocked = { ...onTime, blocked: true };

const station = { name: 'Melun', uicCode: '1' };
const train = (departure = onTime, arrival = onTime) => ({
  stops: [
    { station, departure, arrival: onTime, platform: 'A' },
    { station, departure: blocked, arrival: late(99), platform: 'B' },
    { station, departure: onTime, arrival, platform: 'C' },
  ],
});

type Train = ReturnType<typeof train> & { state?: 'Cancelled' };

const refunded = (late: Train): Train => ({ ...late, state: 'Cancelled' });

const summaryOf = (trains: (Train | undefined)[]) => {
  const numbered = trains.map((each, index) => ({ ...each, serviceName: `${7801 + index}` }));
  return getServiceInfoSummary(
    numbered.map(({ serviceName, state = null }) => ({ serviceName, serviceDate: DAY, state })),
    numbered.flatMap(({ stops = [], ...each }, index) =>
      trains[index] ? { ...each, circulationDate: DAY, stops } : [],
    ),
  );
};

const atDeparture = { ...late(5), when: 'departure' };
const atArrival = { ...late(9), when: 'arrival' };
const atConnection = { isCorrespondanceDelayed: true };

afterEach(() => jest.useRealTimers());

it.each<[string, Parameters<typeof summaryOf>[0], object | undefined, object | undefined]>([
  ['on time at both ends', [train()], undefined, undefined],
  ['late at the start', [train(late(5))], atDeparture, atDeparture],
  ['late at both ends', [train(late(5), late(9))], atDeparture, atArrival],
  ['late for a late connection', [train(onTime, late(9)), train(late(1))], atArrival, atConnection],
  [
    'of which only the connection is known',
    [undefined, train(late(1))],
    atConnection,
    atConnection,
  ],
  ['whose third train is late', [train(), train(), train(late(1))], undefined, undefined],
  [
    'whose late train was refunded',
    [refunded(train(late(5), late(9))), train()],
    undefined,
    undefined,
  ],
  ['late, after a refunded train', [refunded(train()), train(late(5))], atDeparture, atDeparture],
  ['late, and ending early', [train(late(5)), train(onTime, blocked)], blocked, blocked],
])('sums up a journey %s, before and after it has left', (_, trains, before, after) => {
  jest.useFakeTimers({ now: new Date(TIME) });
  expect(summaryOf(trains)?.delayEventSummary).toEqual(before);
  jest.advanceTimersByTime(1);
  expect(summaryOf(trains)?.delayEventSummary).toEqual(after);
});

it('names the platform of a journey only when it has one train', () => {
  expect(summaryOf([train()])?.travelPlatform).toBe('A');
  expect(summaryOf([train(), undefined])).toMatchObject({
    travelPlatform: undefined,
    segmentsPlatforms: [{ departure: 'A', arrival: 'C' }, {}],
  });
  expect(summaryOf([undefined])).toBeUndefined();
});
