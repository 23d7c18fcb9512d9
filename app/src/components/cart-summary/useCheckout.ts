import { type CommonTypes, Store } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { hasFailed, resultOf } from '#app/components/failures/requestResult';
import { isChangeExpired, isRefusal } from '#app/components/payment/paymentResult';
import type { SaleOrAfterSale } from '#app/components/saleOrAfterSale';
import { useIsMounted } from '#app/design-system/hooks/useIsMounted';
import { useModalNavigation } from '#app/design-system/navigation';
import { useStayWhile } from '#app/design-system/navigation/backGuards';
import { useApplePayment } from './useApplePayment';
import { useTermsForm } from './useTermsForm';

type Outcomes = {
  onPayByCard(): void;
  onPaidByApplePay(): void;
  /** There was nothing to pay, and the booking is firm. */
  onConfirmed(): void;
  /** There was nothing to pay, but the confirmation was refused. */
  onNotConfirmed(result: CommonTypes.CompletionResult): void;
};

/** The three ways to continue from the cart: the card form, Apple Pay, or nothing to pay. */
export function useCheckout(area: SaleOrAfterSale, isUserLoggedIn: boolean, outcomes: Outcomes) {
  const { actions, selectors } = area;
  const { confirmBooking, makeApplePayment, updateOptins } = actions;
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const isMounted = useIsMounted();
  const bookingNumber = useSelector(selectors.bookingNumberSelector);
  const isPaymentDue = useSelector(selectors.bookingPaymentRequiredSelector);
  const [isSubmittingBooking, setSubmittingBooking] = useState(false);
  // The earlier steps would change or cancel the booking while it is being confirmed.
  useStayWhile(isSubmittingBooking);

  async function confirmWithoutPayment() {
    setSubmittingBooking(true);
    const result = await resultOf<void>(onComplete =>
      dispatch(confirmBooking(bookingNumber, onComplete)),
    );
    if (!isMounted()) return;
    setSubmittingBooking(false);

    if (!hasFailed(result)) outcomes.onConfirmed();
    else if (isChangeExpired(result)) modals.navigate('ChangeExpiredModal');
    else if (isRefusal(result.error?.content.message)) outcomes.onNotConfirmed(result);
    // It may have succeeded. Confirming again finds that out, and a card form would not.
    else modals.navigate('ErrorModal');
  }

  return {
    isSubmittingBooking,
    formProps: useTermsForm(
      { isUserLoggedIn, updateOptins },
      isPaymentDue ? outcomes.onPayByCard : confirmWithoutPayment,
    ),
    handleApplePayment: useApplePayment(
      { isUserLoggedIn, updateOptins, makeApplePayment, isAfterSale: area === Store.AfterSale },
      outcomes.onPaidByApplePay,
    ),
  };
}
