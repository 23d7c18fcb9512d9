import { Store } from '@zenta/core';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { usePathNavigation } from '../../../components/after-sale/pathNavigation';
import { useApplePayment } from '../../../components/cart-summary/useApplePayment';
import { useTermsForm } from '../../../components/cart-summary/useTermsForm';
import { hasFailed, resultOf } from '../../../components/failures/requestResult';
import { isAnswerLost } from '../../../components/payment/paymentResult';
import { useIsMounted } from '../../../design-system/hooks/useIsMounted';
import { useAfterSalesNavigation, useEcommerceTracker, useModalNavigation } from '../../../Hooks';

const { actions, selectors } = Store.AfterSale;
const { updateOptins, makeApplePayment } = actions;

/** The three ways to continue from the cart: the card form, Apple Pay, or nothing to pay. */
export function useChangeCheckout(isUserLoggedIn: boolean, isExchangeTunnel?: boolean) {
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const { goTo } = usePathNavigation();
  const track = useEcommerceTracker();
  const isMounted = useIsMounted();
  const bookingNumber = useSelector(selectors.bookingNumberSelector);
  const isPaymentDue = useSelector(selectors.bookingPaymentRequiredSelector);
  const [isSubmittingBooking, setSubmittingBooking] = useState(false);
  const [wentForward, setWentForward] = useState(false);
  useChangeGuard({ isUserLoggedIn, isSubmittingBooking, wentForward });

  function openPayment() {
    setWentForward(true);
    goTo('payment', { isExchangeTunnel });
  }

  function concludeChange() {
    setWentForward(true);
    track('afterSalePayment', 'add');
    goTo('confirmation', { isExchangeTunnel });
  }

  async function confirmWithoutPayment() {
    setSubmittingBooking(true);
    const result = await resultOf<void>(onComplete =>
      dispatch(actions.confirmBooking(bookingNumber, onComplete)),
    );
    if (!isMounted()) return;

    setWentForward(true);
    setSubmittingBooking(false);
    if (!hasFailed(result)) concludeChange();
    // It may have succeeded. A retry finds that out, and a card form would not.
    else if (isAnswerLost(result)) modals.navigate('ErrorModal');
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
      concludeChange,
    ),
  };
}

type Progress = Record<'isUserLoggedIn' | 'isSubmittingBooking' | 'wentForward', boolean>;

/** Keeps a customer's vouchers fresh, and leaves for the booking page when no change is pending. */
function useChangeGuard({ isUserLoggedIn, isSubmittingBooking, wentForward }: Progress) {
  const dispatch = useDispatch();
  const { navigate } = useAfterSalesNavigation();
  const isProvisional = !!useSelector(selectors.bookingIsProvisionalSelector);
  const isCRCPending = !!useSelector(selectors.bookingIsCRCPendingSelector);

  useEffect(() => {
    if (isUserLoggedIn) dispatch(Store.User.actions.fetchVouchers());
    if (!(isProvisional || isCRCPending || isSubmittingBooking || wentForward)) navigate('Booking');
  }, [
    dispatch,
    navigate,
    isUserLoggedIn,
    isProvisional,
    isCRCPending,
    isSubmittingBooking,
    wentForward,
  ]);
}
