import dayjs, { type Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { now } from './clock';

dayjs.extend(utc);

// A date that the back end has not sent is left out of a text, as an empty one is.
dayjs.extend((_, { prototype }) => {
  const { format } = prototype;
  prototype.format = function formatIfValid(template) {
    return this.isValid() ? Reflect.apply(format, this, [template]) : '';
  };
});

const HOUR_MS = 3_600_000;
const MARCH = 2;
const OCTOBER = 9;

/** Clocks change at 01:00 UTC on the last Sunday of March and of October. */
const changeOf = (year: number, month: number) => {
  const lastDay = new Date(Date.UTC(year, month, 31, 1));
  return lastDay.getTime() - lastDay.getUTCDay() * 24 * HOUR_MS;
};

const offsetAt = (time: number) => {
  const year = new Date(time).getUTCFullYear();
  const isSummer = time >= changeOf(year, MARCH) && time < changeOf(year, OCTOBER);
  return isSummer ? 2 * HOUR_MS : HOUR_MS;
};

/**
 * The wall-clock time in Paris, for arithmetic and formatting. It is not an instant: compare it
 * only with other such values, or convert it back with `instantOf`.
 */
export const inParis = (instant: string | number | Date = now()) => {
  const time = new Date(instant).getTime();
  return dayjs.utc(time + offsetAt(time));
};

/** The instant of this Paris wall-clock time. */
export const instantOf = (clock: Dayjs) =>
  new Date(clock.valueOf() - offsetAt(clock.valueOf() - HOUR_MS));
