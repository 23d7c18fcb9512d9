import { type CommonTypes, Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { useCancellationStatus } from '#app/components/after-sale/useCancellationStatus';
import { useCartSummary } from '#app/components/cart-summary/useCartSummary';
import { failureModalOf, isCartChanged } from '#app/components/payment/paymentResult';
import { useModalNavigation } from '#app/Hooks';
import type { AfterSalesScreenProps } from '#app/routes';
import * as ScreenContents from '#app/ScreenContents';
import { useChangeCheckout } from './useChangeCheckout';

const { actions, selectors } = Store.AfterSale;

export function CartSummary({ route: { params } }: AfterSalesScreenProps<'CartSummary'>) {
  const cart = useCartSummary(Store.AfterSale);
  const checkout = useChangeCheckout(cart.isUserLoggedIn, params?.isExchangeTunnel);
  const hasPolicePassenger = useSelector(selectors.hasPolicePassengerSelector);

  return (
    <ScreenContents.CartSummary
      {...cart}
      {...checkout}
      {...useVouchers()}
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

/** The response may bring more than the voucher, as when another device has changed the booking. */
function useVouchers() {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const onDone = (result: CommonTypes.CompletionResult) => {
    if (isCartChanged(result)) modals.navigate(...failureModalOf(result));
  };

  return {
    onAddVoucher: (code: string) => code && dispatch(actions.addBookingVoucher(code, onDone)),
    onDeleteVoucher: (code: string) => code && dispatch(actions.deleteBookingVoucher(code, onDone)),
  };
}
