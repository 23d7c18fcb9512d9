import { type APITypes, Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { useAfterSalesNavigation, useModalNavigation } from '../../design-system/navigation';
import { pushMessaging } from '../../tracking/push/pushMessaging';
import { isResaleConfirmationFailure } from './useVedereviroErrorHandler';

const { actions } = Store.AfterSale;

/** Opens a booking of the customer's account. Its page shows the loading, and most failures. */
export function useAccountBookingPressHandler() {
  const dispatch = useDispatch();
  const afterSales = useAfterSalesNavigation();
  const modals = useModalNavigation();

  const load = (bookingNumber: string) =>
    dispatch(
      actions.fetchBooking(bookingNumber, result => {
        if (isResaleConfirmationFailure(result))
          modals.navigate('BuyerPaymentErrorModal', { onClose() {} });
        if (!result.data) return;

        pushMessaging.trackDownloadedBookingEvent(result.data, 'outbound');
        pushMessaging.trackDownloadedBookingEvent(result.data, 'inbound');
      }),
    );

  return (booking: Pick<APITypes.BookingSummaryRecord, 'bookingReference'>) => {
    const bookingNumber = booking.bookingReference;
    dispatch(actions.resetAfterSale());
    afterSales.navigate('Booking', { bookingNumber });
    dispatch(
      actions.loginByBookingNumberAndCrm(bookingNumber, ({ error, cancelled }) => {
        if (!error && !cancelled) load(bookingNumber);
      }),
    );
  };
}
