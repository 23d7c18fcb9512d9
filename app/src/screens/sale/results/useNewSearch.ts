import { type APITypes, type SaleTypes, Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { useModalNavigation, useSalesNavigation } from '../../../design-system/navigation';

const { Sale, SavedInputs, User } = Store;

/** Gives the function that searches again from the results, or opens the table of prices. */
export function useNewSearch(direction: APITypes.Direction) {
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const isAuthenticated = useSelector(User.selectors.isAuthenticatedSelector);
  const accountEmail = useSelector(User.selectors.userEmailSelector);
  const savedEmail = useSelector(SavedInputs.selectors.journeySearchSelector)?.email;

  return (search: SaleTypes.JourneySearchParams) => {
    const email = (isAuthenticated && accountEmail) || search.email || savedEmail;
    const params = { ...search, email };

    if (params.isComparePrices && params.inboundDate) {
      dispatch(Sale.actions.setJourneyParams(params));
      modals.navigate('ComparePricesModal');
      return;
    }

    const isCalendarView = !!params.isComparePrices;
    sales.navigate('SearchResults', { direction, trackingSubKey: direction, isCalendarView });
    dispatch(Sale.actions.fetchJourneys({ params, saveInHistory: false }));
  };
}
