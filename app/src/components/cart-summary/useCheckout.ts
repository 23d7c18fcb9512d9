import { type CommonTypes, Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { failureModalOf, hasTimedOut } from '#app/components/payment/paymentResult';
import { useStayWhilePaying } from '#app/components/payment/useStayWhilePaying';
import type { SaleOrAfterSale } from '#app/components/saleOrAfterSale';
import { useIsMounted } from '#app/design-system/hooks/useIsMounted';
import { useModalNavigation } from '#app/design-system/navigation';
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
  const { confirmBooking, endPreparation, preparePayment, updateOptins } = actions;
  const dispatch = useDispatch();
  const modals = useModalNavigation();
  const isMounted = useIsMounted();
  const bookingNumber = useSelector(selectors.bookingNumberSelector);
  const isPaymentDue = useSelector(selectors.bookingPaymentRequiredSelector);
  const isSubmittingBooking = useStayWhilePaying();

  // Apple Pay tells when its sheet closes, but not when it fails to open.
  useEffect(() => () => void dispatch(endPreparation()), [dispatch, endPreparation]);

  function conclude(result: CommonTypes.CompletionResult) {
    if (!isMounted()) return;

    if (!hasFailed(result)) return outcomes.onConfirmed();
    if (hasTimedOut(result))
      return modals.navigate('PaymentNetworkErrorModal', { isAfterSale: area === Store.AfterSale });

    const modal = failureModalOf(result);
    // Otherwise it may have succeeded. Confirming again finds that out, and a card form would not.
    const isRefused = modal[0] === 'ErrorModal' && causeOf(result) === 'rules';
    if (isRefused) outcomes.onNotConfirmed(result);
    else modals.navigate(...modal);
  }
  // However long it takes: the booking may be confirmed, and somebody must learn of it.
  const confirmWithoutPayment = () => dispatch(confirmBooking(bookingNumber, conclude));

  const terms = useTermsForm(
    { isUserLoggedIn, updateOptins },
    isPaymentDue ? outcomes.onPayByCard : confirmWithoutPayment,
  );
  const confirm: typeof terms.onSubmit = async (...submission) => {
    dispatch(preparePayment());
    await terms.onSubmit?.(...submission);
    dispatch(endPreparation());
  };

  return {
    isSubmittingBooking,
    formProps: isPaymentDue ? terms : { ...terms, onSubmit: confirm },
    onApplePaySheet: (isOpen: boolean) => dispatch(isOpen ? preparePayment() : endPreparation()),
    handleApplePayment: useApplePayment(area, isUserLoggedIn, outcomes.onPaidByApplePay),
  };
}
