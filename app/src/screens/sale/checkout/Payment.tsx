import { Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { usePaymentStep } from '#app/components/payment/usePaymentStep';
import { useSalesNavigation } from '#app/Hooks';
import type { SalesScreenProps } from '#app/routes';
import * as ScreenContents from '#app/ScreenContents';
import { useEcommerceTracker } from '#app/tracking/funnel/useEcommerceTracker';

const { User } = Store;

export function Payment({ route: { params } }: SalesScreenProps<'Payment'>) {
  const payment = usePaymentStep(Store.Sale, params?.failed);
  return <ScreenContents.Payment {...payment} {...useOutcomes(params?.funnelType)} />;
}

function useOutcomes(funnelType?: string) {
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const track = useEcommerceTracker();

  return {
    onInitPayment: () => track('salePayment', 'add'),
    onError: () => sales.navigate('Payment', { failed: true, funnelType }),
    onPaymentPending: () =>
      sales.navigate('BookingConfirmation', { isPaymentPending: true, funnelType }),

    onCompleted() {
      // The card may have been saved.
      dispatch(User.actions.getAccountData());
      sales.navigate('BookingConfirmation', { isPaymentPending: false, funnelType });
    },
  };
}
