import { Store } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { isResaleConfirmationFailure } from '../../../../components/bookings/useVedereviroErrorHandler';
import { useApplePayment } from '../../../../components/cart-summary/useApplePayment';
import { useTermsForm } from '../../../../components/cart-summary/useTermsForm';
import { hasFailed, resultOf } from '../../../../components/failures/requestResult';
import { isAnswerLost } from '../../../../components/payment/paymentResult';
import { useIsMounted } from '../../../../design-system/hooks/useIsMounted';
import { useEcommerceTracker, useModalNavigation, useSalesNavigation } from '../../../../Hooks';

const { actions, selectors } = Store.Sale;
const { updateOptins, makeApplePayment } = actions;

/** The three ways to continue from the cart: the card form, Apple Pay, or nothing to pay. */
export function useCheckout(isUserLoggedIn: boolean, funnelType?: string) {
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const track = useEcommerceTracker();
  const isMounted = useIsMounted();
  const bookingNumber = useSelector(selectors.bookingNumberSelector);
  const isPaymentDue = useSelector(selectors.bookingPaymentRequiredSelector);
  const [isSubmittingBooking, setSubmittingBooking] = useState(false);

  const openPayment = () => sales.navigate('Payment', { funnelType });
  const openConfirmation = () =>
    sales.navigate('BookingConfirmation', { isPaymentPending: false, funnelType });

  const concludePurchase = () => {
    track('salePayment', 'add');
    openConfirmation();
  };

  async function confirmWithoutPayment() {
    setSubmittingBooking(true);
    const result = await resultOf<void>(onComplete =>
      dispatch(actions.confirmBooking(bookingNumber, onComplete)),
    );
    setSubmittingBooking(false);

    if (!hasFailed(result)) return concludePurchase();
    if (isResaleConfirmationFailure(result)) {
      openConfirmation();
      return modals.navigate('BuyerPaymentErrorModal');
    }
    if (!isMounted()) return;

    // A card cannot help after a lost response, and confirming again is safe.
    if (isAnswerLost(result)) modals.navigate('ErrorModal');
    else openPayment();
  }

  return {
    isSubmittingBooking,
    formProps: useTermsForm(
      { isUserLoggedIn, updateOptins },
      isPaymentDue ? openPayment : confirmWithoutPayment,
    ),
    handleApplePayment: useApplePayment(
      { isUserLoggedIn, updateOptins, makeApplePayment },
      concludePurchase,
    ),
  };
}
