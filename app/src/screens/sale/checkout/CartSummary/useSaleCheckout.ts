import { Store } from '@zenta/core';
import { isResaleConfirmationFailure } from '#app/components/bookings/useVedereviroErrorHandler';
import { useCheckout } from '#app/components/cart-summary/useCheckout';
import { useModalNavigation, useSalesNavigation } from '#app/Hooks';
import { useEcommerceTracker } from '#app/tracking/funnel/useEcommerceTracker';

/** Where the cart of a sale leads. */
export function useSaleCheckout(isUserLoggedIn: boolean, funnelType?: string) {
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const track = useEcommerceTracker();

  const openPayment = () => sales.navigate('Payment', { funnelType });
  const openConfirmation = (isPurchase = true) =>
    sales.navigate('BookingConfirmation', { isPaymentPending: false, isPurchase, funnelType });

  return useCheckout(Store.Sale, isUserLoggedIn, {
    onPayByCard: openPayment,
    onPaidByApplePay() {
      openConfirmation();
      track('salePayment', 'add');
    },
    onConfirmed() {
      track('salePayment', 'add');
      openConfirmation();
    },
    onNotConfirmed(result) {
      if (!isResaleConfirmationFailure(result)) return openPayment();
      openConfirmation(false);
      modals.navigate('BuyerPaymentErrorModal');
    },
  });
}
