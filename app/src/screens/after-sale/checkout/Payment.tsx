import { Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { usePathNavigation } from '#app/components/after-sale/pathNavigation';
import { usePaymentStep } from '#app/components/payment/usePaymentStep';
import { useAfterSalesNavigation } from '#app/Hooks';
import type { AfterSalesScreenProps } from '#app/routes';
import * as ScreenContents from '#app/ScreenContents';
import { useEcommerceTracker } from '#app/tracking/funnel/useEcommerceTracker';

export function Payment({ route: { params } }: AfterSalesScreenProps<'Payment'>) {
  const payment = usePaymentStep(Store.AfterSale, params?.failed);
  const outcomes = useOutcomes(params?.isExchangeTunnel);

  return <ScreenContents.Payment isAfterSale {...payment} {...outcomes} />;
}

function useOutcomes(isExchangeTunnel?: boolean) {
  const dispatch = useDispatch();
  const { navigate } = useAfterSalesNavigation();
  const { goTo } = usePathNavigation();
  const track = useEcommerceTracker();

  return {
    onInitPayment: () => track('afterSalePayment', 'add'),
    onError: () =>
      navigate('Payment', { funnelType: 'afterSales', isExchangeTunnel, failed: true }),
    onPaymentPending: () =>
      navigate('BookingConfirmation', { isExchangeTunnel: false, isPaymentPending: true }),

    onCompleted() {
      // The card may have been saved.
      dispatch(Store.User.actions.getAccountData());
      // Not looked up in the path, which has no steps when customer care has asked for the payment.
      goTo('confirmation');
    },
  };
}
