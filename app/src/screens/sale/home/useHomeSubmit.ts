import { type CommonTypes, type SaleTypes, Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { isAnywhere, needsPriceTable } from '#app/components/search/searchFormModel';
import { useSearchEmail } from '#app/components/search/useSearchEmail';
import { fetchZentalandFor } from '#app/components/search/zentalandSearch';
import { useModalNavigation, useSalesNavigation } from '#app/design-system/navigation';
import { useWhileInFront } from '#app/design-system/navigation/useWhileInFront';

const { actions } = Store.Sale;

/** Leads from a search to the map, to the price table or to the trains. */
export function useHomeSubmit(target?: string) {
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const withEmail = useSearchEmail();
  const whileInFront = useWhileInFront();

  return (values: SaleTypes.JourneySearchParams) => {
    if (isAnywhere(values.destination)) {
      dispatch(fetchZentalandFor(values));
      return sales.navigate('Zentaland');
    }

    const params = withEmail(values);
    if (needsPriceTable(values)) {
      dispatch(actions.setJourneyParams(params));
      return modals.navigate('ComparePricesModal', { nextScreen: 'SearchResults' });
    }

    dispatch(actions.resetSale());
    const showTrains = whileInFront((result: CommonTypes.CompletionResult) => {
      const cause = causeOf(result);
      if (hasFailed(result))
        return cause === 'server'
          ? sales.navigate('InternalError', { isAfterSale: false })
          : modals.navigate('ErrorModal', { cause });
      sales.navigate('SearchResults', {
        direction: 'outbound',
        trackingSubKey: 'outbound',
        isCalendarView: target === 'calendar' || !!values.isComparePrices,
      });
    });
    dispatch(actions.fetchJourneys({ params, saveInHistory: true }, showTrains));
  };
}
