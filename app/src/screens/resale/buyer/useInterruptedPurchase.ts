import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { type CommonTypes, Store } from '@zenta/core';
import { useStore } from 'react-redux';
import type { SalesRoutes } from '#app/routes';

const OFFER_PAGES = ['VedereviroProposal', 'VedereviroRefusalConfirmation', 'UnavailableTicket'];

/** A link can open an offer above the pages of a purchase, which only an accepted offer replaces. */
export function useInterruptedPurchase() {
  const navigation = useNavigation<StackNavigationProp<SalesRoutes>>();
  const { getState } = useStore<CommonTypes.RootState>();

  return {
    closePages() {
      const state = navigation.getState();
      const routes = state.routes.filter(({ name }) => OFFER_PAGES.includes(name));
      if (routes.length < state.routes.length)
        navigation.dispatch(CommonActions.reset({ ...state, index: routes.length - 1, routes }));
    },

    /** Leads back to its last page, if there is one, and returns whether it did. */
    resume() {
      const { routes } = navigation.getState();
      const page = routes.filter(({ name }) => !OFFER_PAGES.includes(name)).at(-1);
      if (!page || !Store.Sale.selectors.bookingNumberSelector(getState())) return false;

      navigation.dispatch(StackActions.popTo(page.name, page.params));
      return true;
    },
  };
}
