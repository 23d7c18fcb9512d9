import { NavigationContainerRefContext, type RouteProp, useRoute } from '@react-navigation/native';
import { type CommonTypes, Store } from '@zenta/core';
import { use } from 'react';
import { useStore } from 'react-redux';
import { useIsOnTop, useModalNavigation, useNavigationHelpers } from '#app/Hooks';
import type { RootRoutes } from '#app/routes';

/** The pages to which customers come back from a form or a question of the account. */
const ACCOUNT_PAGES = ['Account', 'UpdateAccount', 'CreditCards', 'Station', 'Trips', 'Travelers'];

/**
 * Returns the function that tells the failure of a change to the account. `show` does so on the screen
 * that asked. If the customer has left it, the next page of the account that they see says it.
 */
export function useTellFailure() {
  const { name } = useRoute<RouteProp<RootRoutes>>();
  const container = use(NavigationContainerRefContext);
  const store = useStore<CommonTypes.RootState>();
  const modals = useModalNavigation();
  const isOnTop = useIsOnTop();
  const { isOpen } = useNavigationHelpers();
  const customer = () => Store.User.selectors.userEmailSelector(store.getState());

  return (show: () => void) => {
    const askedBy = customer();
    const tell = () => {
      const isBack = !isOpen(name) && ACCOUNT_PAGES.some(isOnTop);
      if (!isOnTop(name) && !isBack) return;

      stopWaiting?.();
      if (customer() !== askedBy) return;
      if (isBack) modals.navigate('FailedModal');
      else show();
    };
    const stopWaiting = container?.addListener('state', tell);
    tell();
  };
}
