import { Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCartSummary } from '#app/components/cart-summary/useCartSummary';
import { useModalNavigation } from '#app/Hooks';
import type { SalesScreenProps } from '#app/routes';
import * as ScreenContents from '#app/ScreenContents';
import { useEcommerceTracker } from '#app/tracking/funnel/useEcommerceTracker';
import { useLuggageSuggestion } from './useLuggageSuggestion';
import { useReplacedEmail } from './useReplacedEmail';
import { useSaleCheckout } from './useSaleCheckout';

const { User } = Store;
const { selectors } = Store.Sale;

export function CartSummary({ route: { params } }: SalesScreenProps<'CartSummary'>) {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const track = useEcommerceTracker();
  const { direction } = useSelector(selectors.cartRecapSelector);
  const cart = useCartSummary(Store.Sale);
  const { isUserLoggedIn } = cart;
  const checkout = useSaleCheckout(isUserLoggedIn, params?.funnelType);
  useLuggageSuggestion();
  useReplacedEmail();

  useEffect(() => track('saleCartSummary', 'view'), [track]);
  useEffect(() => {
    if (isUserLoggedIn) dispatch(User.actions.fetchVouchers());
  }, [dispatch, isUserLoggedIn]);

  return (
    <ScreenContents.CartSummary
      scope="sale"
      direction={direction}
      onAddLuggage={trackingSubKey => modals.navigate('AddAdditionalOptions', { trackingSubKey })}
      {...cart}
      {...checkout}
    />
  );
}
