import { Store } from '@zenta/core';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import {
  useAfterSalesNavigation,
  useModalNavigation,
  useNavigationHelpers,
  useSalesNavigation,
} from '../design-system/navigation';
import { App } from '../navigation/App';

/**
 * The whole app, at `/?page=app`. The console and the browser tests steer it as a screen would:
 * `app.sales.navigate('Payment')`, `app.store.dispatch(app.Store.Sale.actions.resetSale())`.
 */
export function SteeredApp() {
  return (
    <App>
      <Steering />
    </App>
  );
}

function Steering() {
  const store = useStore();
  const modals = useModalNavigation();
  const sales = useSalesNavigation();
  const afterSales = useAfterSalesNavigation();
  const helpers = useNavigationHelpers();

  useEffect(() => {
    Object.assign(globalThis, { app: { Store, store, modals, sales, afterSales, ...helpers } });
  }, [store, modals, sales, afterSales, helpers]);

  return null;
}
