import { type APITypes, type SaleTypes, Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { needsPriceTable } from '#app/components/search/searchFormModel';
import { useSearchEmail } from '#app/components/search/useSearchEmail';
import { useModalNavigation, useSalesNavigation } from '#app/Hooks';

const { Sale } = Store;

/** Returns the function that searches again from the results, or opens the table of prices. */
export function useNewSearch(direction: APITypes.Direction) {
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const withEmail = useSearchEmail();

  return (search: SaleTypes.JourneySearchParams) => {
    const params = withEmail(search);

    if (needsPriceTable(params)) {
      dispatch(Sale.actions.setJourneyParams(params));
      modals.navigate('ComparePricesModal');
      return;
    }

    const isCalendarView = !!params.isComparePrices;
    sales.navigate('SearchResults', { direction, trackingSubKey: direction, isCalendarView });
    dispatch(Sale.actions.fetchJourneys({ params, saveInHistory: false }));
  };
}
