import { type APITypes, type ComparePricesTypes, type SaleTypes, Utils } from '@zenta/core';
import { getFormattedToday } from '#app/intl';
import { calculatePivotDates } from './pivotUtils';

type Day = APITypes.Day;
type Search = SaleTypes.JourneySearchParams;
type PivotDates = ComparePricesTypes.PivotDates;

export type DatePair = { outboundDate: Day; inboundDate: Day };

export const windowsAround = (search?: Search) =>
  calculatePivotDates(search?.outboundDate, search?.inboundDate ?? undefined);

export const pivotRequestOf = (search: Search, windows: PivotDates): APITypes.PivotQuery => ({
  origin: search.origin.UICStationCode,
  destination: search.destination.UICStationCode,
  passengers: search.passengers,
  nbAnimal: search.nbAnimal ?? 0,
  ...windows,
});

export const withWindowMoved = (
  windows: PivotDates,
  direction: APITypes.Direction,
  move: (day: Day) => Day,
): PivotDates => ({
  ...windows,
  [`${direction}BeginDate`]: move(windows[`${direction}BeginDate`]),
  [`${direction}EndDate`]: move(windows[`${direction}EndDate`]),
});

/** No window moves into the past, and the returns never fall wholly before the departures. */
export function disabledArrows(windows: PivotDates, today = getFormattedToday()) {
  const haveCrossed = windows.inboundEndDate <= windows.outboundBeginDate;
  return {
    left: windows.inboundBeginDate <= today || haveCrossed,
    up: windows.outboundBeginDate <= today,
    down: haveCrossed,
  };
}

/** What a cell sells, if anything. 0 is a valid price. */
export function offerOf(
  { price, outboundDate, inboundDate }: Partial<APITypes.PivotPrice>,
  today: Day,
) {
  if (typeof price !== 'number' || !outboundDate || !inboundDate) return undefined;
  if (outboundDate < today || inboundDate < outboundDate) return undefined;
  return { price, outboundDate, inboundDate };
}

/** One record for each pair of days: after a gap, prices would appear under the wrong dates. */
export function recordsOfAllPairs(windows: PivotDates, records: APITypes.PivotPrice[]) {
  const daysOf = (direction: APITypes.Direction) =>
    Utils.date.getDateRange(windows[`${direction}BeginDate`], windows[`${direction}EndDate`]);

  return daysOf('outbound').flatMap(outboundDate =>
    daysOf('inbound').map(
      inboundDate =>
        records.find(
          record => record.outboundDate === outboundDate && record.inboundDate === inboundDate,
        ) ?? { outboundDate, inboundDate, price: null, isBestPrice: false, isPromo: false },
    ),
  );
}
