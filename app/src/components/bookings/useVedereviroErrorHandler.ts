import type { CommonTypes } from '@zenta/core';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { useAfterSalesNavigation, useModalNavigation } from '#app/design-system/navigation';

type Result = CommonTypes.CompletionResult;

/** The buyer of a resold seat has paid, but the seat could not be handed over. */
export const isResaleConfirmationFailure = ({ error, cancelled }: Result) =>
  !cancelled && error?.content.message === 'VEDEREVIRO_BOOKING_CONFIRMATION_FAILED';

/** Tells the traveller that a booking could not be loaded. */
export function useBookingLoadFailure() {
  const modals = useModalNavigation();

  return (result: Result) => {
    // With `onClose`, the modal offers to close and not to refresh.
    if (isResaleConfirmationFailure(result))
      modals.navigate('BuyerPaymentErrorModal', { onClose() {} });
    else modals.navigate('ErrorModal', { cause: causeOf(result) });
  };
}

/** Ends the loading of a booking: opens its page, or shows the error. */
export function useVedereviroErrorHandler() {
  const afterSales = useAfterSalesNavigation();
  const showFailure = useBookingLoadFailure();

  return (result: Result, bookingNumber: string) => {
    if (hasFailed(result)) showFailure(result);
    else afterSales.navigate('Booking', { bookingNumber });
  };
}
