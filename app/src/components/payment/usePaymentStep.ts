import { Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { SaleOrAfterSale } from '#app/components/saleOrAfterSale';
import { useModalNavigation } from '#app/design-system/navigation';

const { User } = Store;

/** What the card form needs of a sale or of a change. `failed` says that an attempt was refused. */
export function usePaymentStep({ actions, selectors }: SaleOrAfterSale, failed = false) {
  const dispatch = useDispatch();
  const modals = useModalNavigation();

  useEffect(() => void dispatch(actions.fetchPaymentMethods()), [dispatch, actions]);

  return {
    cartRecap: useSelector(selectors.cartRecapSelector),
    bookingNumber: useSelector(selectors.bookingNumberSelector),
    bookingExpiry: useSelector(selectors.bookingExpiryTimestampSelector),
    isAppApplePayPaymentAccepted: useSelector(selectors.isAppApplePayPaymentAcceptedSelector),
    isUserLoggedIn: useSelector(User.selectors.isLoggedInSelector),
    userFavouriteCards: useSelector(User.selectors.userFavouriteCardsSelector),
    submitting: useSelector(selectors.paymentStatusSelector) === 'loading',
    hasError: failed,
    paymentSubmitActions: {
      newCard: actions.makePayment,
      savedCard: actions.makeTokenPayment,
      lookUp: actions.lookUpPayment,
      check: actions.checkPayment,
      prepare: actions.preparePayment,
      endPreparation: actions.endPreparation,
      reset: actions.paymentReset,
    },
    onPaymentInitError: () => modals.navigate('PaymentInitFailedModal'),
  };
}
