import {
  type NavigationContainerRef,
  NavigationContainerRefContext,
} from '@react-navigation/native';
import { type CommonTypes, Store } from '@zenta/core';
import { use, useCallback } from 'react';
import { useStore } from 'react-redux';
import type { RootRoutes } from '#app/routes';

type Navigation = Pick<NavigationContainerRef<RootRoutes>, 'addListener' | 'getRootState'>;

const areTabsInFront = (navigation: Navigation) =>
  navigation.getRootState()?.routes.at(-1)?.name === 'RootTabs';

/**
 * Returns the function for whatever would move the traveller unasked, such as a link. It is followed at
 * once, but not during a payment: then it waits until the traveller has seen how the payment has ended,
 * and has gone back to the tabs. The function that it returns calls off the waiting.
 */
export function useAfterPayment(outer?: Navigation) {
  const inner = use(NavigationContainerRefContext);
  const navigation = outer ?? inner;
  const store = useStore<CommonTypes.RootState>();

  return useCallback(
    (follow: () => void) => {
      const isPaying = Store.Payment.selectors.isPayingSelector(store.getState());
      if (!isPaying || !navigation || areTabsInFront(navigation)) {
        follow();
        return () => {};
      }
      const stopWaiting = navigation.addListener('state', () => {
        if (!areTabsInFront(navigation)) return;
        stopWaiting();
        follow();
      });
      return stopWaiting;
    },
    [navigation, store],
  );
}
