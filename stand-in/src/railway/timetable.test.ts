/*
 * Checks the timetable, the routes, the trips and the fares at fixed instants. Each world is built
 * from default settings and a state seeded at a given moment, which matters because two trains are
 * placed relative to the seeding. The cases gather around what can upset the arithmetic: Sundays,
 * clock changes, a leap day, the turn of the year, and a change of train in Paris.
 */
import { daysFrom, isSunday, MINUTE_MS, parisInstant } from '../frame/calendar';
import { first, last } from '../frame/lists';
import { defaultSettings } from '../settings';
import { seededState } from '../state';
import { adultFareOf } from './fares';
import { codes, connectedTo, routesBetween, stations } from './network';
import { stationRecords } from './stationRecords';
import { findTrain, trainsOfDay } from './timetable';
import { tripsBetween } from './trips';

function worldAt(instant: string) {
  const [settings, now] = [defaultSettings(), Date.parse(instant)];
  return { settings, now, state: seededState(settings, now) };
}

const world = worldAt('2026-03-20T12:00:00+01:00');

it('has trains for every connected pair on every day, but for the Sundays of line 72', () => {
  const empty = stations.flatMap(({ code: origin }) =>
    connectedTo(origin).flatMap(destination => {
      const restsOnSunday = routesBetween(origin, destination).every(route =>
        route.some(({ line }) => line.number === 72),
      );
      // The fortnight takes in 29 March, when the clocks go forward. The other two are the day
      // they go back and a leap day.
      return [...daysFrom('2026-03-20', 14), '2026-10-25', '2020-02-29']
        .filter(day => !(restsOnSunday && isSunday(day)))
        .filter(day => tripsBetween(world, origin, destination, day).length === 0)
        .map(day => `${origin} to ${destination} on ${day}`);
    }),
  );
  expect(empty).toEqual([]);
});

it.each<[string, keyof typeof codes, keyof typeof codes, boolean]>([
  ['one line carries both', 'strasbourg', 'lille', true],
  ['the one way back that is missing', 'lille', 'strasbourg', false],
  ['two stations of one city', 'parisEst', 'parisSud', false],
  ['a change between two stations of Paris', 'lille', 'toulouse', true],
  ['an agglomeration, through a member', 'paris', 'madrid', true],
  ['two changes', 'lille', 'madrid', false],
  ['back through the city of the end', 'marseille', 'lyonAeroport', false],
  ['a change in the city of the start', 'parisEst', 'rennes', false],
])('knows whether stations are connected: %s', (_, from, to, isConnected) => {
  const origin = stationRecords('fr').find(({ UICStationCode }) => UICStationCode === codes[from]);
  expect(origin?.connectedStations.includes(codes[to])).toBe(isConnected);
});

// If a second train leaves 59 minutes after the arrival it is just missed, and the next one comes
// 191 minutes later, so a wait can reach 250 minutes but not 251.
it('leaves an hour to cross Paris, and takes the train that arrives first', () => {
  const trips = tripsBetween(world, codes.lille, codes.toulouse, '2026-04-01');
  const waits = trips.map(trip => (last(trip).departure - first(trip).arrival) / MINUTE_MS);

  // Each first train appears in one trip only, so later second trains are not offered as further
  // choices.
  expect(new Set(trips.map(trip => first(trip).id)).size).toBe(trips.length);
  expect(Math.min(...waits)).toBeGreaterThanOrEqual(60);
  // Line 67 leaves every 191 minutes.
  expect(Math.max(...waits)).toBeLessThan(60 + 191);
});

it.each([
  ['2026-03-28', '+01:00'],
  ['2026-03-29', '+02:00'],
  ['2026-10-24', '+02:00'],
  ['2026-10-25', '+01:00'],
])('runs on Paris time on %s', (day, offset) => {
  const timesOf = (number: string) =>
    findTrain(world, number, day)?.stops.map(({ time }) => parisInstant(time)) ?? [];

  expect(first(timesOf('6101'))).toBe(`${day}T06:04:00${offset}`);
  expect(last(timesOf('6116'))).toBe(`${day}T23:53:00${offset}`);
});

// In spring, an hour after 01:45 reads 03:45; in autumn, an hour after 02:30 reads 02:30 again
// with the other offset.
it.each([
  ['2026-03-29T00:15:00+01:00', '2026-03-29T01:45:00+01:00', '2026-03-29T03:45:00+02:00'],
  ['2026-10-25T01:00:00+02:00', '2026-10-25T02:30:00+02:00', '2026-10-25T02:30:00+01:00'],
  ['2026-12-31T23:00:00+01:00', '2027-01-01T00:30:00+01:00', '2027-01-01T01:30:00+01:00'],
])('has a train that leaves 90 minutes after a seeding at %s', (seededAt, ...times) => {
  // A train belongs to the day it leaves on, which in the last case is the day after the seeding.
  const soon = findTrain(worldAt(seededAt), '7801', times[0].slice(0, 10));
  expect(soon?.stops.map(({ time }) => parisInstant(time))).toEqual(times);
});

it('asks whole euros from 9 to 99 for a seat, on any train and at any notice', () => {
  // Rides go from a train's first stop to each later one, priced both months ahead and on the day
  // itself. 7901 is left out because its traits fix a fare of 0.
  const fares = daysFrom('2026-04-01', 10)
    .flatMap(day => trainsOfDay(world, day))
    .filter(({ number }) => number !== '7901')
    .flatMap(({ stops, ...train }) =>
      stops.slice(1).map(({ code: to, time }) => {
        const { code: from, time: departure } = first(stops);
        return { ...train, from, to, departure, arrival: time };
      }),
    )
    .flatMap(ride => ['2025-08-01', ride.day].map(today => adultFareOf(world, ride, today)));

  expect(fares.filter(fare => !Number.isInteger(fare) || fare < 9 || fare > 99)).toEqual([]);
});
