import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useCancellationStatus } from '#app/components/after-sale/useCancellationStatus';
import { useCartSummary } from '#app/components/cart-summary/useCartSummary';
import type { AfterSalesScreenProps } from '#app/routes';
import * as ScreenContents from '#app/ScreenContents';
import { useChangeCheckout } from './useChangeCheckout';

const { selectors } = Store.AfterSale;

export function CartSummary({ route: { params } }: AfterSalesScreenProps<'CartSummary'>) {
  const cart = useCartSummary(Store.AfterSale);
  const checkout = useChangeCheckout(cart.isUserLoggedIn, params?.isExchangeTunnel);
  const hasPolicePassenger = useSelector(selectors.hasPolicePassengerSelector);

  return (
    <ScreenContents.CartSummary
      {...cart}
      {...checkout}
      isAfterSale
      scope="after-sale"
      isExchangeTunnel={params?.isExchangeTunnel}
      direction={useSelector(selectors.directionSelector) ?? 'both'}
      bookingNumber={useSelector(selectors.bookingNumberSelector)}
      expiryTimestamp={useSelector(selectors.bookingExpiryTimestampSelector)}
      cancellationStatus={useCancellationStatus()}
      hasMilitaryOrPolicePassenger={cart.hasMilitaryOrPolicePassenger || hasPolicePassenger}
    />
  );
}
