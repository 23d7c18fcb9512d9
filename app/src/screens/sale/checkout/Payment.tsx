import { Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useEcommerceTracker, useModalNavigation, useSalesNavigation } from '../../../Hooks';
import type { SalesScreenProps } from '../../../routes';
import * as ScreenContents from '../../../ScreenContents';

const { User } = Store;
const { actions, selectors } = Store.Sale;

const PAYMENT_ACTIONS = {
  newCard: actions.makePayment,
  savedCard: actions.makeTokenPayment,
  reset: actions.paymentReset,
};

export function Payment({ route: { params } }: SalesScreenProps<'Payment'>) {
  const dispatch = useDispatch();
  const status = useSelector(selectors.paymentStatusSelector);
  const hasBookingFailed = useSelector(selectors.bookingStatusSelector) === 'error';
  const voucherError = useSelector(selectors.bookingVouchersErrorSelector);

  useEffect(() => void dispatch(actions.fetchPaymentMethods()), [dispatch]);

  return (
    <ScreenContents.Payment
      cartRecap={useSelector(selectors.cartRecapSelector)}
      bookingNumber={useSelector(selectors.bookingNumberSelector)}
      bookingExpiry={useSelector(selectors.bookingExpiryTimestampSelector)}
      isAppApplePayPaymentAccepted={useSelector(selectors.isAppApplePayPaymentAcceptedSelector)}
      isUserLoggedIn={useSelector(User.selectors.isLoggedInSelector)}
      userFavouriteCards={useSelector(User.selectors.userFavouriteCardsSelector)}
      submitting={status === 'loading'}
      hasError={!!params?.failed || status === 'error' || (hasBookingFailed && !voucherError)}
      paymentSubmitActions={PAYMENT_ACTIONS}
      {...useOutcomes(params?.funnelType)}
    />
  );
}

function useOutcomes(funnelType?: string) {
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const track = useEcommerceTracker();

  return {
    onInitPayment: () => track('salePayment', 'add'),
    onPaymentInitError: () => modals.navigate('PaymentInitFailedModal'),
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
