import dayjs from 'dayjs';
import type { Day, PivotPrice } from '#core/api/records';
import { DATE_PARSING_FORMAT } from '#core/constants/general';
import { DEFAULT_BEST_PRICES_DAYS_AMPLITUDE } from '#core/constants/searchRanges';
import { getDateRange } from '#core/utils/time/date';
import { capitalize } from '#core/utils/text';

/** The caller's date library, set to the language in which months are named. */
type DateFactory = (date: Day) => { format(pattern: string): string };

export interface PivotDates {
  outboundBeginDate: Day;
  outboundEndDate: Day;
  inboundBeginDate: Day;
  inboundEndDate: Day;
}

export interface PivotHeadingDate {
  id: number;
  hidden: boolean;
  isRowFirst?: boolean;
  isRowLast?: boolean;
  date?: string;
  dateInitialFormat?: Day;
}

/** The first cell of a row names its day, the others hold a price. */
export interface PivotTableCell extends Omit<PivotHeadingDate, 'hidden'>, Partial<PivotPrice> {
  isColFirst?: boolean;
  isColLast?: boolean;
}

const shift = (date: Day | undefined, days: number) =>
  date ? dayjs(date).add(days, 'day').format(DATE_PARSING_FORMAT) : '';

export const addDayAndFormat = (date: Day) => shift(date, 1);
export const subtractDayAndFormat = (date: Day) => shift(date, -1);

export const calculatePivotDates = (
  outbound?: Day,
  inbound?: Day,
  amplitude = DEFAULT_BEST_PRICES_DAYS_AMPLITUDE,
): PivotDates => ({
  outboundBeginDate: shift(outbound, -amplitude),
  outboundEndDate: shift(outbound, amplitude),
  inboundBeginDate: shift(inbound, -amplitude),
  inboundEndDate: shift(inbound, amplitude),
});

export function calculateTextIntervalDates(begin: Day, end: Day, factory: DateFactory) {
  const months = [begin, end].map(date => capitalize(factory(date).format('MMMM YYYY')));
  return [...new Set(months)].join(' - ');
}

function dayCells(begin: Day, end: Day, factory: DateFactory) {
  const days = dayjs(begin).isAfter(end) ? [] : getDateRange(begin, end);
  return days.map((day, index) => ({
    id: index + 1,
    isRowFirst: index === 0,
    isRowLast: index === days.length - 1,
    date: factory(day).format('DD MMM').replace(' ', '\n'),
    dateInitialFormat: day,
  }));
}

export function generateTableHeadingDates(
  begin: Day | undefined,
  end: Day | undefined,
  factory: DateFactory,
): PivotHeadingDate[] {
  if (!begin || !end) return [];

  const corner = { id: 1, hidden: true };
  const days = dayCells(begin, end, factory);
  return [corner, ...days.map(day => ({ ...day, id: corner.id + day.id, hidden: false }))];
}

export function generateTableLinesData(
  begin: Day | undefined,
  end: Day | undefined,
  prices: PivotPrice[] | undefined,
  factory: DateFactory,
): PivotTableCell[][] {
  if (!begin || !end || !prices) return [];

  return dayCells(begin, end, factory).map(day => [
    day,
    ...prices
      .filter(price => price.outboundDate === day.dateInitialFormat)
      .sort((a, b) => a.inboundDate.localeCompare(b.inboundDate))
      .map((price, index, row) => ({
        ...price,
        id: day.id + 1 + index,
        isColFirst: index === 0,
        isColLast: index === row.length - 1,
        isRowFirst: day.isRowFirst,
        isRowLast: day.isRowLast,
      })),
  ]);
}
