import { type APITypes, Store } from '@zenta/core';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { SaleOrAfterSale } from '#app/components/saleOrAfterSale';
import { getMomentTzDate, getToday } from '#app/intl';
import { useCalendarPrices } from './useCalendarPrices';

/** What the last search of a sale or of an exchange has found in one direction. */
export function useFoundJourneys({ selectors }: SaleOrAfterSale, direction: APITypes.Direction) {
  return {
    status: useSelector(selectors.journeySearchStatusSelector),
    services: useSelector(selectors.journeySearchServicesByDirectionSelector(direction)),
    bestPrices: useSelector(selectors.journeySearchBestPricesByDirectionSelector(direction)),
    nextDate: useSelector(selectors.journeySearchNextDateSelector(direction)),
    previousDate: useSelector(selectors.journeySearchPreviousDateSelector(direction)),
    blocsCms: useSelector(selectors.blocsCmsSelector(direction)),
    vireloCmsData: useSelector(selectors.vireloCmsDataSelector(direction)),
    extendedSearchStations: useSelector(selectors.extendedSearchStationsSelector),
  };
}

/** The month view of the results, which starts at the searched day. */
export function useResultsMonth(
  area: SaleOrAfterSale,
  direction: APITypes.Direction,
  day?: APITypes.Day | null,
) {
  const [month, onSelectMonth] = useState(day ? getMomentTzDate(day) : getToday());
  const promoMessages = useSelector(area.selectors.calendarPromoMessagesSelector);
  const { prices } = useCalendarPrices(
    direction,
    month.startOf('month'),
    month.endOf('month'),
    area === Store.AfterSale,
  );

  return { selectedMonth: month, onSelectMonth, calendarPrices: prices, promoMessages };
}
