import { type APITypes, Utils } from '@zenta/core';
import { width } from '#app/design-system/windowMetrics';
import { getMomentTzDate } from '#app/intl';

type Day = APITypes.Day;

export const PIVOT_ITEM_NORMAL_SIZE = 0.15 * width;
/** The outer columns and rows have room for an arrow. */
export const PIVOT_ITEM_WIDTH_BIG_SIZE = 0.17 * width;
export const PIVOT_ITEM_HEIGHT_BIG_SIZE = 0.2 * width;

export const pivotItemSize = ({ isWide, isHigh }: { isWide?: boolean; isHigh?: boolean }) => ({
  width: isWide ? PIVOT_ITEM_WIDTH_BIG_SIZE : PIVOT_ITEM_NORMAL_SIZE,
  height: isHigh ? PIVOT_ITEM_HEIGHT_BIG_SIZE : PIVOT_ITEM_NORMAL_SIZE,
  margin: 1,
});

const { comparePrices } = Utils;

const datesIn = (locale: string) => (day: Day) => getMomentTzDate(day).locale(locale);

export const { addDayAndFormat, calculatePivotDates, subtractDayAndFormat } = comparePrices;

export const calculateTextIntervalDates = (outbound: Day, inbound: Day, locale: string) =>
  comparePrices.calculateTextIntervalDates(outbound, inbound, datesIn(locale));

export const generateTableHeadingDates = (begin: Day, end: Day, locale: string) =>
  comparePrices.generateTableHeadingDates(begin, end, datesIn(locale));

export const generateTableLinesData = (
  begin: Day,
  end: Day,
  records: APITypes.PivotPrice[] | undefined,
  locale: string,
) => comparePrices.generateTableLinesData(begin, end, records, datesIn(locale));
