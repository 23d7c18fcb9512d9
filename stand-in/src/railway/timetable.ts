/*
 * Computes the trains of a day from the lines of the network, without storing them. Ordinary lines
 * are spread over the day in both directions, one line has its trains set by the moment of
 * seeding, and another has a hand-written list for the way out. A train's id is made of its number
 * and day, so it comes out the same on each computation and can be the key for what happens to
 * that train. Train times are in milliseconds, while clock readings and the minutes per stop are
 * in minutes.
 */
import type { APITypes, Assets } from '@zenta/core';
import { dayOf, isSunday, MINUTE_MS, minutesOf, timeOn } from '../frame/calendar';
import { range } from '../frame/lists';
import type { World } from '../frame/world';
import { codes, lines } from './network';

type Day = APITypes.Day;
type Line = Assets.NetworkLine;
export type Speed = 'high' | 'classic';

export interface Train {
  /** "6103-2026-05-01", whatever the stations. */
  id: string;
  number: string;
  day: Day;
  speed: Speed;
  stops: { code: string; time: number }[];
}

const MINUTES_PER_STOP = { high: 60, classic: 90 };
const FIRST_DEPARTURE = minutesOf('06:04');
const LAST_ARRIVAL = minutesOf('23:59');

const SOON_LINE = 78;
export const SHOW_CASE_LINE = 79;

function train(number: number, day: Day, speed: Speed, stops: string[], departure: number): Train {
  const stepMs = MINUTES_PER_STOP[speed] * MINUTE_MS;
  return {
    id: `${number}-${day}`,
    number: String(number),
    day,
    speed,
    stops: stops.map((code, index) => ({ code, time: departure + index * stepMs })),
  };
}

/** Evenly spaced, as far apart as possible with the last one still arriving on the same day. */
function spreadOverDay(
  day: Day,
  firstNumber: number,
  speed: Speed,
  stops: string[],
  count: number,
) {
  // Take eight high-speed trains over four stops: the last may leave 180 minutes before 23:59, at
  // 20:59. The 895 minutes since 06:04 make seven steps of 127, so it leaves at 20:53 and arrives
  // at 23:53.
  const lastDeparture = LAST_ARRIVAL - (stops.length - 1) * MINUTES_PER_STOP[speed];
  // There must be at least two trains, as there is one step fewer than there are trains.
  const stepMs = Math.floor((lastDeparture - FIRST_DEPARTURE) / (count - 1)) * MINUTE_MS;
  const start = timeOn(day, FIRST_DEPARTURE);
  return range(count).map(index =>
    train(firstNumber + 2 * index, day, speed, stops, start + index * stepMs),
  );
}

/** They leave soon after the seeding, so that the home tab has a next trip. */
export function soonTrains({ state }: World) {
  // Whole minutes, so that these trains have clock times like the others.
  const seededAt = Math.floor(state.seededAt / MINUTE_MS) * MINUTE_MS;
  return [90, 120].map((minutes, index) => {
    const departure = seededAt + minutes * MINUTE_MS;
    const stops = [codes.parisEst, codes.lille];
    // The day is that of the departure: after a seeding at 23:00, the train at 00:30 belongs to
    // the next day.
    return train(SOON_LINE * 100 + 1 + 2 * index, dayOf(departure), 'high', stops, departure);
  });
}

/** The journeys from Paris Est to Dijon, each with its trains. What is special is in their traits. */
export function showCase(day: Day): Train[][] {
  const { parisEst, melun, orleans, dijon } = codes;
  const start = timeOn(day, FIRST_DEPARTURE);
  const run = (number: number, clock: string, stops = [parisEst, dijon], speed: Speed = 'high') =>
    train(number, day, speed, stops, start + (minutesOf(clock) - FIRST_DEPARTURE) * MINUTE_MS);
  const classic = (number: number, clock: string) => run(number, clock, undefined, 'classic');

  // Each inner list is one journey in order of travel. At a change the next train leaves 20
  // minutes after the arrival, as at 20:24 after 20:04.
  return [
    [run(7901, '06:04')],
    [run(7903, '07:04')],
    [run(7905, '08:04')],
    [run(7907, '09:04', [parisEst, melun, dijon])],
    [run(7909, '10:04')],
    [run(7911, '11:04')],
    [run(7913, '12:04')],
    [run(7915, '13:04')],
    [run(7917, '14:04')],
    [run(7919, '15:04')],
    [classic(7921, '16:04')],
    [classic(7923, '17:04')],
    [run(7925, '18:04')],
    [run(7927, '19:04', [parisEst, melun]), run(7951, '20:24', [melun, dijon])],
    [
      run(7929, '20:04', [parisEst, melun]),
      run(7953, '21:24', [melun, orleans]),
      run(7955, '22:44', [orleans, dijon]),
    ],
    [classic(7931, '20:34')],
    [run(7933, '21:04')],
    [run(7935, '21:34')],
    [run(7937, '22:04')],
  ];
}

export function trainsOfLine(world: World, line: Line, day: Day): Train[] {
  const { number, stops, trainsPerDay = 6 } = line;
  // These trains exist only on the days they leave, and neither the Sunday rest nor the spreading
  // below applies to them.
  if (number === SOON_LINE) return soonTrains(world).filter(soon => soon.day === day);
  if (line.restsOnSunday && isSunday(day)) return [];

  const speed = line.speed === 'classic' ? 'classic' : 'high';
  const away =
    number === SHOW_CASE_LINE
      ? showCase(day).flat()
      : spreadOverDay(day, number * 100 + 1, speed, stops, trainsPerDay);
  // The way back has even numbers and the way out odd ones, so the two never share an id. The copy
  // is needed because reverse would turn the line's own stops.
  const back = spreadOverDay(day, number * 100 + 2, speed, [...stops].reverse(), trainsPerDay);
  return [...away, ...back];
}

export const trainsOfDay = (world: World, day: Day) =>
  lines.flatMap(line => trainsOfLine(world, line, day));

export function findTrain(world: World, number: string, day: Day) {
  const line = lines.find(each => number.startsWith(String(each.number)));
  return line && trainsOfLine(world, line, day).find(each => each.number === number);
}
