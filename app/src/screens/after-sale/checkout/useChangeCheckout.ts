import { useIsFocused } from '@react-navigation/native';
import { Store } from '@zenta/core';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { usePathNavigation } from '#app/components/after-sale/pathNavigation';
import { useCheckout } from '#app/components/cart-summary/useCheckout';
import { useAfterSalesNavigation } from '#app/Hooks';
import { useEcommerceTracker } from '#app/tracking/funnel/useEcommerceTracker';

const { selectors } = Store.AfterSale;

/** Where the cart of a change leads. */
export function useChangeCheckout(isUserLoggedIn: boolean, isExchangeTunnel?: boolean) {
  const { goTo } = usePathNavigation();
  const track = useEcommerceTracker();
  const [wentForward, setWentForward] = useState(false);

  function openPayment() {
    setWentForward(true);
    goTo('payment', { isExchangeTunnel });
  }

  function concludeChange() {
    setWentForward(true);
    track('afterSalePayment', 'add');
    goTo('confirmation', { isExchangeTunnel });
  }

  const checkout = useCheckout(Store.AfterSale, isUserLoggedIn, {
    onPayByCard: openPayment,
    onPaidByApplePay: concludeChange,
    onConfirmed: concludeChange,
    onNotConfirmed: openPayment,
  });
  useChangeGuard({
    isUserLoggedIn,
    isSubmittingBooking: checkout.isSubmittingBooking,
    wentForward,
  });

  return checkout;
}

type Progress = Record<'isUserLoggedIn' | 'isSubmittingBooking' | 'wentForward', boolean>;

/** Keeps a customer's vouchers fresh, and leaves for the booking page when no change is pending. */
function useChangeGuard({ isUserLoggedIn, isSubmittingBooking, wentForward }: Progress) {
  const dispatch = useDispatch();
  const { navigate } = useAfterSalesNavigation();
  const isProvisional = !!useSelector(selectors.bookingIsProvisionalSelector);
  const isCRCPending = !!useSelector(selectors.bookingIsCRCPendingSelector);
  // A modal may say why nothing is pending any more.
  const isFocused = useIsFocused();

  useEffect(() => {
    if (isUserLoggedIn) dispatch(Store.User.actions.fetchVouchers());
    if (isFocused && !(isProvisional || isCRCPending || isSubmittingBooking || wentForward))
      navigate('Booking');
  }, [
    dispatch,
    navigate,
    isFocused,
    isUserLoggedIn,
    isProvisional,
    isCRCPending,
    isSubmittingBooking,
    wentForward,
  ]);
}
