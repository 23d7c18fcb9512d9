import { Constants, Utils } from '@zenta/core';
import dayjs, { type Dayjs } from 'dayjs';
import './dateLanguages';

export const { getToday, getTodayFormatted: getFormattedToday } = Utils.date;
export const { getFirstDayOfMonth } = Utils.calendar;

/** Months count from 0. Here the year does not matter, and month 12 has no name. */
export const getFormattedMonth = (names: readonly string[], _year: number, month: number) =>
  names[month];

export const getDaysInMonth = (year: number, month: number) =>
  dayjs(new Date(...Utils.calendar.getCorrectDate(year, month), 1)).daysInMonth();

export const getFormattedStartOfMonth = (date: Dayjs) =>
  date.startOf('month').format(Constants.DATE_PARSING_FORMAT);

export const getFormattedEndOfMonth = (date: Dayjs) =>
  date.endOf('month').format(Constants.DATE_PARSING_FORMAT);

/**
 * Paris wall-clock time, as `Utils.clock.inParis` returns it; such a value is returned unchanged. A
 * text without an offset is read as UTC, so a plain date stays that day.
 */
export function getMomentTzDate(value: string | Date | Dayjs) {
  const { inParis } = Utils.clock;
  if (dayjs.isDayjs(value) && value.isUTC()) return value;
  return inParis(dayjs.utc(value).toDate());
}

/** Compares calendar dates, not instants: the two dates may be in different time zones. */
const monthsBetween = (from: Dayjs, to: Dayjs) =>
  (to.year() - from.year()) * 12 + to.month() - from.month();

export function getMonthDiffBetweenFirstDayOfMonthOf(from?: Dayjs | null, to?: Dayjs | null) {
  return from?.isValid() && to?.isValid() ? monthsBetween(from, to) : undefined;
}

export const isPreviousMonthDisabled = (firstAllowed: Dayjs, date: Dayjs) =>
  monthsBetween(firstAllowed, date) < 0;

export const getPreviousMonth = (date: Dayjs) => date.subtract(1, 'month');

export const getNextMonth = (date: Dayjs) => date.add(1, 'month');

export const dateOf = (day?: string | null) => (day ? getMomentTzDate(day) : undefined);

/** The day in Paris, with its weekday, month and year in words. */
export const longDateOf = (date: string | Dayjs, locale = '') =>
  getMomentTzDate(date).locale(locale).format('dddd LL');
