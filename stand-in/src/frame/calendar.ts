// Uses Node's time zones instead of the app's own rule, so that a bug in the app's rule shows up.
import type { APITypes } from '@zenta/core';
import { range } from './lists';

type Day = APITypes.Day;

export const MINUTE_MS = 60_000;
export const HOUR_MS = 60 * MINUTE_MS;
const DAY_MS = 24 * HOUR_MS;

const hoursInParis = new Intl.DateTimeFormat('en', {
  timeZone: 'Europe/Paris',
  hour: 'numeric',
  hourCycle: 'h23',
});
const knownOffsets = new Map<number, number>();

function offsetHoursAt(time: number) {
  const hour = Math.floor(time / HOUR_MS);
  const offset =
    knownOffsets.get(hour) ??
    (Number(hoursInParis.format(time)) - new Date(time).getUTCHours() + 24) % 24;
  knownOffsets.set(hour, offset);
  return offset;
}

/** "2026-05-01T07:04:00+02:00" */
export function parisInstant(time: number): APITypes.Instant {
  const offset = offsetHoursAt(time);
  return `${new Date(time + offset * HOUR_MS).toISOString().slice(0, 19)}+0${offset}:00`;
}

export const dayOf = (time: number): Day => parisInstant(time).slice(0, 10);

/** The instant of this many minutes after midnight, Paris time. */
export function timeOn(day: Day, minutes: number) {
  const clock = Date.parse(day) + minutes * MINUTE_MS;
  return clock - offsetHoursAt(clock - HOUR_MS) * HOUR_MS;
}

/** "06:04" or "06:04:00" */
export const minutesOf = (clock: string) =>
  Number(clock.slice(0, 2)) * 60 + Number(clock.slice(3, 5));

export const dayNumber = (day: Day) => Date.parse(day) / DAY_MS;
export const daysBetween = (begin: Day, end: Day) => dayNumber(end) - dayNumber(begin);
export const isSunday = (day: Day) => new Date(day).getUTCDay() === 0;

export const addDays = (day: Day, days: number): Day =>
  new Date(Date.parse(day) + days * DAY_MS).toISOString().slice(0, 10);

export const daysFrom = (begin: Day, count: number) =>
  range(count).map(days => addDays(begin, days));

/** "01/05/2026" */
export const displayDay = (day: Day) => day.split('-').reverse().join('/');
