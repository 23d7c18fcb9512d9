import { type SaleTypes, Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { isAnywhere } from '../../../components/search/searchFormModel';
import { fetchZentalandFor } from '../../../components/search/zentalandSearch';
import { useModalNavigation, useSalesNavigation } from '../../../design-system/navigation';

const { actions } = Store.Sale;

function useSearchEmail() {
  const isLoggedIn = useSelector(Store.User.selectors.isAuthenticatedSelector);
  const accountEmail = useSelector(Store.User.selectors.userEmailSelector);
  const lastEmail = useSelector(Store.SavedInputs.selectors.journeySearchSelector)?.email;
  return isLoggedIn ? accountEmail : lastEmail;
}

/** Leads from a search to the map, to the price table or to the trains. */
export function useHomeSubmit(target?: string) {
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const email = useSearchEmail();

  return (values: SaleTypes.JourneySearchParams) => {
    if (isAnywhere(values.destination)) {
      dispatch(fetchZentalandFor(values));
      return sales.navigate('Zentaland');
    }

    const params = { ...values, email };
    if (values.isComparePrices && values.inboundDate) {
      dispatch(actions.setJourneyParams(params));
      return modals.navigate('ComparePricesModal', { nextScreen: 'SearchResults' });
    }

    dispatch(actions.resetSale());
    dispatch(
      actions.fetchJourneys({ params, saveInHistory: true }, ({ error, cancelled }) => {
        if (error || cancelled) return modals.navigate('ErrorModal');
        sales.navigate('SearchResults', {
          direction: 'outbound',
          trackingSubKey: 'outbound',
          isCalendarView: target === 'calendar' || !!values.isComparePrices,
        });
      }),
    );
  };
}
