import type { APITypes } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useCause } from '#app/components/failures/useCause';
import type { SaleOrAfterSale } from '#app/components/saleOrAfterSale';
import { useToday } from '#app/intl';

/** What the last search of a sale or of an exchange has found in one direction. */
export function useFoundJourneys({ selectors }: SaleOrAfterSale, direction: APITypes.Direction) {
  return {
    today: useToday(),
    status: useSelector(selectors.journeySearchStatusSelector),
    cause: useCause(selectors.journeySearchErrorSelector),
    services: useSelector(selectors.journeySearchServicesByDirectionSelector(direction)),
    bestPrices: useSelector(selectors.journeySearchBestPricesByDirectionSelector(direction)),
    nextDate: useSelector(selectors.journeySearchNextDateSelector(direction)),
    previousDate: useSelector(selectors.journeySearchPreviousDateSelector(direction)),
    blocsCms: useSelector(selectors.blocsCmsSelector(direction)),
    vireloCmsData: useSelector(selectors.vireloCmsDataSelector(direction)),
    extendedSearchStations: useSelector(selectors.extendedSearchStationsSelector),
  };
}
