/*
 * Checks what travellers are told about running trains, by sending requests and reading the
 * answers. Services are reduced to one list per train with one entry per stop, either the minutes
 * of delay or a mark that the train does not call there. The expected values follow from the
 * traits of the train numbers, so a change in those traits must be repeated here.
 */
import type { APITypes } from '@zenta/core';
import { first, last } from '../frame/lists';
import { codes, inDays, segmentOf, TODAY, traveller } from '../testing/traveller';

const { send, open } = traveller();

const traffic = async (query: object) =>
  (
    await send<APITypes.TrafficInfoService[]>('POST /Data/getServicesInfo', {
      date: TODAY,
      ...query,
    })
  ).data;

/** For each stop, the minutes that the train is late, or that it does not call. */
const runOf = ({ stops }: APITypes.ServiceInfo) =>
  stops.map(({ departure: { blocked, messageTitle, time, realTime, event } }) => {
    // A blocked stop without a title gives no mark, so the comparison with the expected run fails.
    if (blocked) return messageTitle && 'blocked';
    // The delay is stated twice in an answer, as minutes and as the gap between two times, and
    // both must agree.
    expect(Date.parse(realTime) - Date.parse(time)).toBe((event?.delay ?? 0) * 60_000);
    return event?.delay ?? 0;
  });

// The outer list holds the trains of a journey and the inner ones their stops. 7927 brings a
// second train that is 12 minutes late at both ends, while an unknown number gives an empty list
// and no error.
it.each<[string, string, (number | string)[][]]>([
  ['7901', 'on time', [[0, 0]]],
  ['7903', 'late from its departure on', [[12, 12]]],
  ['7905', 'late at arrival', [[0, 25]]],
  ['7907', 'late only in between', [[0, 8, 0]]],
  ['7909', 'not at all', [['blocked', 'blocked']]],
  ['7911', 'not to its end', [[0, 'blocked']]],
  [
    '7927',
    'with a second train that is late',
    [
      [0, 0],
      [12, 12],
    ],
  ],
  [
    '7929',
    'with two more trains',
    [
      [0, 0],
      [0, 0],
      [0, 0],
    ],
  ],
  ...[
    '7913',
    '7915',
    '7917',
    '7919',
    '7921',
    '7923',
    '7925',
    '7931',
    '7933',
    '7935',
    '7937',
    '7902',
  ].map((number): [string, string, number[][]] => [number, 'on time', [[0, 0]]]),
  ['6101', 'on time', [[0, 0, 0, 0]]],
  ['0000', 'nowhere', []],
])('train %s runs %s', async (serviceNumber, _, runs) => {
  expect((await traffic({ type: 'serviceNumber', serviceNumber })).map(runOf)).toEqual(runs);
});

it('lists the trains between two stations from an hour on, and says which can be booked', async () => {
  const found = await traffic({
    type: 'itinerary',
    origin: codes.parisEst,
    destination: codes.dijon,
    time: '10:00:00',
  });
  // 7909 does not run and 7913 is hidden from traffic, so neither can be booked. 7911 ends early
  // and still can.
  expect(found.slice(0, 4)).toMatchObject([
    { serviceName: '7909', showDeeplinkResult: false },
    { serviceName: '7911', showDeeplinkResult: true },
    { serviceName: '7913', showDeeplinkResult: false },
    { serviceName: '7915', showDeeplinkResult: true },
  ]);
});

it('lists what leaves a station, from that station on', async () => {
  const found = await traffic({ type: 'station', station: codes.lyon, time: '20:00:00' });
  const departures = found.map(({ stops }) => first(stops).departure.time);

  // The code asked for is the agglomeration's, and each train is shown from the member station
  // where it calls.
  expect(new Set(found.map(({ stops }) => first(stops).station.name))).toEqual(
    new Set(['Lyon Centre', 'Lyon Aéroport']),
  );
  // Sorting as text works because the timestamps share one format, one day and one offset.
  expect(departures).toEqual([...departures].sort());
  expect(first(departures) >= `${TODAY}T20:00`).toBe(true);
});

it.each<[string, (number | string)[][]]>([
  ['TODAY1', [[12, 12]]],
  ['TODAY2', [['blocked', 'blocked']]],
  ['NOSTOP', [[0, 'blocked']]],
  [
    'CHANGE',
    [
      [0, 0],
      [0, 0, 0],
    ],
  ],
])('tells the holder of %s how its trains run', async (number, runs) => {
  const { on, booking } = await open(number);
  const { data } = await on<APITypes.ServiceInfo[]>('POST /GetServiceInfo', {
    direction: 'outbound',
  });
  const { serviceName, serviceDate } = segmentOf(booking);

  expect(data.map(runOf)).toEqual(runs);
  expect(first(data)).toMatchObject({ serviceName, circulationDate: serviceDate });
  // The answer covers the trip that was booked, so its last stop must match the arrival in the
  // booking, even after a change.
  expect(last(last(data).stops).arrival.time).toBe(
    booking.outbound.arrivalStation.arrivalTimestamp,
  );
});

// The number has no lasting traits, so the missing stop on the eighth day comes from an incident
// noted for the train of that day alone.
it.each([
  [7, ['Paris Ouest', 'Bordeaux', 'Toulouse']],
  [8, ['Paris Ouest', 'Toulouse']],
])('names the stations that a train serves in %i days', async (days, names) => {
  const query = `service_name=6705&travel_date=${inDays(days)}`;
  const { data } = await send<APITypes.StationRecord[]>(
    `GET /Data/getStationsByTrainDate?${query}`,
  );
  expect(data.map(({ name }) => name)).toEqual(names);
});
