import { NavigationContainerRefContext } from '@react-navigation/native';
import { Store } from '@zenta/core';
import { use, useEffect, useMemo } from 'react';
import { useStore } from 'react-redux';
import {
  useAfterSalesNavigation,
  useModalNavigation,
  useNavigationHelpers,
  useSalesNavigation,
} from '#app/design-system/navigation';
import { type AppStore, remoteOf } from './remote';
import { prepareScene, type Scene } from './scene';

export type Handles = ReturnType<typeof useHandles>;

declare global {
  var app: Handles;
}

/**
 * Lets tests and the browser's console steer the app as a screen would:
 * `app.setScene({ sale: { until: 'Payment' } })`, `app.modals.navigate('ErrorModal')`.
 */
export function Steering() {
  const handles = useHandles();
  useEffect(() => void Object.assign(globalThis, { app: handles }), [handles]);
  return null;
}

function useHandles() {
  const store: AppStore = useStore();
  const modals = useModalNavigation();
  const sales = useSalesNavigation();
  const afterSales = useAfterSalesNavigation();
  const container = use(NavigationContainerRefContext);
  const helpers = useNavigationHelpers();

  return useMemo(() => {
    const remote = remoteOf(store);
    const setScene = async (scene: Scene) => {
      for (const destination of await prepareScene(remote, scene)) modals.navigate(...destination);
    };
    const currentRoute = () => container?.getCurrentRoute();
    return { Store, ...remote, modals, sales, afterSales, ...helpers, setScene, currentRoute };
  }, [store, modals, sales, afterSales, helpers, container]);
}
