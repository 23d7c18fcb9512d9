import { type APITypes, Constants } from '@zenta/core';
import type { Dayjs } from 'dayjs';
import {
  getFormattedEndOfMonth,
  getFormattedStartOfMonth,
  getFormattedToday,
  getMomentTzDate,
  getMonthDiffBetweenFirstDayOfMonthOf as monthsBetween,
  getToday,
} from '#app/intl';

export type ListedMonth = {
  startDate: Dayjs;
  /** The days whose prices the month asks for. */
  begin: APITypes.Day;
  end: APITypes.Day;
};

/** From the month of `firstDay` to the last month on sale. */
export function listedMonths(firstDay = getFormattedToday()): ListedMonth[] {
  const first = getMomentTzDate(firstDay).startOf('month');
  const skipped = Math.max(monthsBetween(getToday(), first) ?? 0, 0);
  // A link can name a day beyond the months on sale, whose month is still shown.
  const length = Math.max(Constants.CALENDAR_NUMBER_OF_MONTHS - skipped, 1);

  return Array.from({ length }, (_, index) => {
    const startDate = first.add(index, 'month');
    const begin = index === 0 ? firstDay : getFormattedStartOfMonth(startDate);
    return { startDate, begin, end: getFormattedEndOfMonth(startDate) };
  });
}

/** The position of the listed month that is nearest to a date. Without one, the first. */
export function monthIndexOf(months: ListedMonth[], date?: string | null) {
  const index = date ? monthsBetween(months[0]?.startDate, getMomentTzDate(date)) : 0;
  return Math.min(Math.max(index ?? 0, 0), months.length - 1);
}
