import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import {
  AFTER_SALE_SESSION_EXPIRATION_TIMER,
  DATE_DISPLAY_FORMAT,
  DATE_PARSING_FORMAT,
} from '#core/constants/general';
import { now } from './clock';
import { inParis } from './paris';

export const MAX_AMPLITUDE = 10;

const format = (day: Dayjs) => day.format(DATE_PARSING_FORMAT);

/** The date library reads 31 February as a day in March. */
function existingDay(year = '', month = '', day = '') {
  const text = `${year}-${month.padStart(2, '0')}-${day.padStart(2, '0')}`;
  return format(dayjs(text)) === text ? dayjs(text) : null;
}

function parse(date: ConfigType, failure: string) {
  const fields = typeof date === 'string' && /^(\d{4})-(\d\d)-(\d\d)/.exec(date);
  const parsed = dayjs(date);
  if (!parsed.isValid() || (fields && !existingDay(...fields.slice(1)))) throw new Error(failure);
  return parsed;
}

export function getDateBoundsAround(date: ConfigType, amplitude: number) {
  if (amplitude <= 0) throw new Error('amplitude should be greater than 0');
  if (amplitude > MAX_AMPLITUDE) throw new Error(`amplitude should be lower than ${MAX_AMPLITUDE}`);

  const day = parse(date, 'invalid date').startOf('day');
  return { begin: format(day.subtract(amplitude, 'day')), end: format(day.add(amplitude, 'day')) };
}

/** Every day from the first to the last, both included. */
export function getDateRange(begin: ConfigType, end: ConfigType) {
  const first = parse(begin, 'invalid begin date');
  const last = parse(end, 'invalid end date');
  if (first.isAfter(last)) throw new Error('begin date should be before end date');

  const days = [];
  for (let day = first; !day.isAfter(last, 'day'); day = day.add(1, 'day')) days.push(format(day));
  return days;
}

export function getDateRangeAround(date: ConfigType, amplitude: number) {
  const { begin, end } = getDateBoundsAround(date, amplitude);
  return getDateRange(begin, end);
}

export function getCurrentGreetingKey() {
  const time = dayjs(now()).format('HH:mm:ss');
  return time > '00:01:00' && time < '17:59:00' ? 'day' : 'night';
}

// Accepts any separator, or none. Each field takes two digits where there are two.
const DAY_FIRST = /^\D*(\d\d|\d(?!\d))\D*(\d\d|\d(?!\d))\D*(\d{4})/;
const YEAR_FIRST = /^\D*(\d{4})\D*(\d\d|\d(?!\d))\D*(\d\d?)/;

export function formatBirthdateToISO(text?: string | null) {
  const [, day, month, year] = text?.match(DAY_FIRST) ?? [];
  return existingDay(year, month, day)?.format(DATE_PARSING_FORMAT) ?? null;
}

export function formatISOToBirthdate(text?: string | null) {
  const [, year, month, day] = text?.match(YEAR_FIRST) ?? [];
  return existingDay(year, month, day)?.format(DATE_DISPLAY_FORMAT) ?? null;
}

/** Milliseconds until the traveller is warned that an unpaid change expires. */
export const getTimeUntilExpirationTimer = (expiry: ConfigType, reference: ConfigType) =>
  dayjs(expiry).subtract(AFTER_SALE_SESSION_EXPIRATION_TIMER, 'minute').diff(reference);

/** Days, hours, minutes and seconds, run together: "01020304". */
export function getRemainingTimeAsString(target: ConfigType) {
  const seconds = dayjs(target).diff(now(), 'second');
  return [seconds / 86_400, (seconds / 3600) % 24, (seconds / 60) % 60, seconds % 60]
    .map(value => String(Math.trunc(value)).padStart(2, '0'))
    .join('');
}

/** Midnight in Paris, in the form that `inParis` returns. */
export const getToday = () => inParis().startOf('day');

export const getTodayFormatted = () => format(getToday());

export function futureDateOrToday(date?: string | null) {
  const today = getTodayFormatted();
  return !date || dayjs(date).isBefore(today) ? today : date;
}

/** Moves a search whose day has passed to today, and keeps the length of the stay. */
export function generateOutboundAndInboundDates(outbound?: string, inbound?: string) {
  const outboundDate = futureDateOrToday(outbound);
  if (!inbound) return { outboundDate, inboundDate: inbound };

  const stay = outbound ? dayjs(inbound).diff(outbound, 'day') : 0;
  return { outboundDate, inboundDate: format(dayjs(outboundDate).add(stay, 'day')) };
}

export const date = {
  getDateBoundsAround,
  getDateRange,
  getDateRangeAround,
  getCurrentGreetingKey,
  formatBirthdateToISO,
  formatISOToBirthdate,
  getTimeUntilExpirationTimer,
  getRemainingTimeAsString,
  getToday,
  getTodayFormatted,
  futureDateOrToday,
  generateOutboundAndInboundDates,
};
