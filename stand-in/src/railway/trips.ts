import type { APITypes } from '@zenta/core';
import { HOUR_MS, MINUTE_MS } from '../frame/calendar';
import { first, last } from '../frame/lists';
import type { World } from '../frame/world';
import { codes, routesBetween, type Stretch } from './network';
import { findTrain, SHOW_CASE_LINE, showCase, trainsOfLine, type Train } from './timetable';
import { traitsOf } from './traits';

type Day = APITypes.Day;

/** On one train, from one of its stops to a later one. */
export interface Ride extends Omit<Train, 'stops'> {
  from: string;
  to: string;
  departure: number;
  arrival: number;
}

/** One ride, or several with changes between them. */
export type Trip = Ride[];

export const idOfTrip = (trip: Trip) => trip.map(({ id }) => id).join('|');
export const isClassic = ({ speed }: Ride) => speed === 'classic';

function rideOn(world: World, train: Train, from: string, to: string): Ride | undefined {
  const { id, number, day, speed, stops } = train;
  const start = stops.find(({ code }) => code === from);
  const end = stops.find(({ code }) => code === to);
  if (!start || !end || start.time >= end.time) return undefined;

  const { skippedStop } = traitsOf(world, train);
  if (skippedStop === from || skippedStop === to) return undefined;
  return { id, number, day, speed, from, to, departure: start.time, arrival: end.time };
}

export function findRide(world: World, number: string, day: Day, from: string, to: string) {
  const train = findTrain(world, number, day);
  return train && rideOn(world, train, from, to);
}

export const wholeRide = ({ id, number, day, speed, stops }: Train): Ride => ({
  id,
  number,
  day,
  speed,
  from: first(stops).code,
  to: last(stops).code,
  departure: first(stops).time,
  arrival: last(stops).time,
});

const ridesOn = (world: World, { line, from, to }: Stretch, day: Day) =>
  trainsOfLine(world, line, day).flatMap(train => rideOn(world, train, from, to) ?? []);

const directTrips = (world: World, stretch: Stretch, day: Day): Trip[] =>
  stretch.line.number === SHOW_CASE_LINE && stretch.from === codes.parisEst
    ? showCase(day).map(trains => trains.map(wholeRide))
    : ridesOn(world, stretch, day).map(ride => [ride]);

function allowsChange(before: Ride, after: Ride) {
  const waitMs = after.departure - before.arrival;
  const leastMs = (before.to === after.from ? 20 : 60) * MINUTE_MS;
  return waitMs >= leastMs && waitMs <= 5 * HOUR_MS;
}

function tripsWithChange(world: World, before: Stretch, after: Stretch, day: Day): Trip[] {
  const onward = ridesOn(world, after, day);
  return ridesOn(world, before, day).flatMap(ride =>
    onward.filter(next => allowsChange(ride, next)).map(next => [ride, next]),
  );
}

/** By departure. For each first train, the trip that arrives first. */
export function tripsBetween(world: World, origin: string, destination: string, day: Day) {
  const trips = routesBetween(origin, destination).flatMap(([stretch, onward]) =>
    onward ? tripsWithChange(world, stretch, onward, day) : directTrips(world, stretch, day),
  );

  const fastest = new Map<string, Trip>();
  for (const trip of trips) {
    const rival = fastest.get(first(trip).number);
    if (!rival || last(trip).arrival < last(rival).arrival) fastest.set(first(trip).number, trip);
  }
  return [...fastest.values()].sort((one, other) => first(one).departure - first(other).departure);
}
