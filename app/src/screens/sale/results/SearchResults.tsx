import { type APITypes, Store } from '@zenta/core';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { passengersCountOf } from '../../../components/results/passengersCount';
import { SearchResults as Results } from '../../../components/results/SearchResults';
import { useCalendarPrices } from '../../../components/results/useCalendarPrices';
import { getMomentTzDate, getToday } from '../../../intl';
import type { SalesScreenProps } from '../../../routes';
import { useErrorModal } from './useErrorModal';
import { useJourneyPresses } from './useJourneyPresses';
import { useNewSearch } from './useNewSearch';
import { useResultsTracking } from './useResultsTracking';

const { selectors } = Store.Sale;

export function SearchResults({ route }: SalesScreenProps<'SearchResults'>) {
  const { direction, isCalendarView, hadComparePrices } = route.params;
  const results = useResults(direction);
  const month = useMonth(direction, results.params?.[`${direction}Date`]);
  const onSearch = useNewSearch(direction);
  useErrorModal();
  const trackChoice = useResultsTracking(direction, hadComparePrices);
  const presses = useJourneyPresses(direction, trackChoice);

  return (
    <Results
      {...results}
      {...month}
      {...presses}
      direction={direction}
      isCalendarView={isCalendarView}
      passengersCount={passengersCountOf(results.params)}
      onSearch={onSearch}
    />
  );
}

function useResults(direction: APITypes.Direction) {
  return {
    params: useSelector(selectors.journeySearchParamsSelector),
    status: useSelector(selectors.journeySearchStatusSelector),
    services: useSelector(selectors.journeySearchServicesByDirectionSelector(direction)),
    bestPrices: useSelector(selectors.journeySearchBestPricesByDirectionSelector(direction)),
    nextDate: useSelector(selectors.journeySearchNextDateSelector(direction)),
    previousDate: useSelector(selectors.journeySearchPreviousDateSelector(direction)),
    blocsCms: useSelector(selectors.blocsCmsSelector(direction)),
    nextDeparture: useSelector(selectors.nextDepartureSelector(direction)),
    vireloCmsData: useSelector(selectors.vireloCmsDataSelector(direction)),
    resBanner: useSelector(selectors.resBannerSelector(direction)),
    globalTravelInfo: useSelector(selectors.globalTravelInfoSelector(direction)),
    extendedSearchStations: useSelector(selectors.extendedSearchStationsSelector),
    vedereviroIsLoading: useSelector(selectors.vedereviroIsLoadingSelector),
  };
}

function useMonth(direction: APITypes.Direction, searchedDay?: APITypes.Day | null) {
  const [month, onSelectMonth] = useState(searchedDay ? getMomentTzDate(searchedDay) : getToday());
  const { prices } = useCalendarPrices(direction, month.startOf('month'), month.endOf('month'));
  const promoMessages = useSelector(selectors.calendarPromoMessagesSelector);

  return { selectedMonth: month, onSelectMonth, calendarPrices: prices, promoMessages };
}
