import { type APITypes, Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { passengersCountOf } from '#app/components/results/passengersCount';
import { resultsMonthOf } from '#app/components/results/ResultsMonth';
import { SearchResults as Results } from '#app/ScreenContents';
import { useFoundJourneys } from '#app/components/results/useFoundJourneys';
import type { SalesScreenProps } from '#app/routes';
import { useErrorModal } from './useErrorModal';
import { useJourneyPresses } from './useJourneyPresses';
import { useNewSearch } from './useNewSearch';
import { useResultsTracking } from './useResultsTracking';
import { useSearchAfterTable } from './useSearchAfterTable';

const { selectors } = Store.Sale;
const Month = resultsMonthOf(Store.Sale);

export function SearchResults({ route }: SalesScreenProps<'SearchResults'>) {
  const { direction, isCalendarView, hadComparePrices } = route.params;
  const results = useResults(direction);
  const onSearch = useNewSearch(direction);
  useSearchAfterTable();
  useErrorModal();
  const trackChoice = useResultsTracking(direction, hadComparePrices);
  const presses = useJourneyPresses(direction, trackChoice);

  return (
    <Results
      {...results}
      {...presses}
      direction={direction}
      Month={Month}
      isCalendarView={isCalendarView}
      passengersCount={passengersCountOf(results.params)}
      onSearch={onSearch}
    />
  );
}

function useResults(direction: APITypes.Direction) {
  return {
    ...useFoundJourneys(Store.Sale, direction),
    params: useSelector(selectors.currentSearchSelector),
    nextDeparture: useSelector(selectors.nextDepartureSelector(direction)),
    resBanner: useSelector(selectors.resBannerSelector(direction)),
    globalTravelInfo: useSelector(selectors.globalTravelInfoSelector(direction)),
    vedereviroIsLoading: useSelector(selectors.vedereviroIsLoadingSelector),
  };
}
