import { type CommonTypes, type APITypes, Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { useAfterSalesNavigation } from '../../design-system/navigation';
import { pushMessaging } from '../../tracking/push/pushMessaging';
import { hasFailed } from '../failures/requestResult';
import { useBookingLoadFailure } from './useVedereviroErrorHandler';

const { resetAfterSale, loginByBookingNumberAndEmail, fetchBooking } = Store.AfterSale.actions;

function trackDownload({ data: booking }: CommonTypes.CompletionResult<APITypes.BookingRecord>) {
  if (!booking) return;
  pushMessaging.trackDownloadedBookingEvent(booking, 'outbound');
  pushMessaging.trackDownloadedBookingEvent(booking, 'inbound');
}

/** Opens a booking stored on the device. Its page shows the loading, and a refused login. */
export function useBookingPressHandler() {
  const dispatch = useDispatch();
  const { navigate } = useAfterSalesNavigation();
  const showFailure = useBookingLoadFailure();

  return ({
    bookingReference: bookingNumber,
    email,
  }: {
    bookingReference: string;
    email: string;
  }) => {
    const load = fetchBooking(bookingNumber, result => {
      trackDownload(result);
      // The page is not opened again: by now the traveller may be showing the kept ticket.
      if (hasFailed(result)) showFailure(result);
    });

    dispatch(resetAfterSale());
    navigate('Booking', { bookingNumber });
    dispatch(
      loginByBookingNumberAndEmail({ bookingNumber, email }, login => {
        if (!hasFailed(login)) dispatch(load);
      }),
    );
  };
}
