import { Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { hasFailed } from '#app/components/requests/requestResult';
import { useAfterSalesNavigation } from '#app/design-system/navigation';
import { useIsOnTop } from '#app/design-system/navigation/useIsOnTop';
import { trackDownload } from './trackDownload';
import { useBookingLoadFailure } from './useVedereviroErrorHandler';

const { resetAfterSale, loginByBookingNumberAndEmail, fetchBooking } = Store.AfterSale.actions;

type SavedBooking = { bookingReference: string; email: string };

/** Opens a booking stored on the device. Its page shows the loading, and a refused login. */
export function useBookingPressHandler() {
  const dispatch = useDispatch();
  const { navigate } = useAfterSalesNavigation();
  const showFailure = useBookingLoadFailure();
  const isOnTop = useIsOnTop();

  return ({ bookingReference: bookingNumber, email }: SavedBooking) => {
    // By the time of the result the traveller may be showing the stored ticket: nothing covers it.
    const load = fetchBooking(bookingNumber, result => {
      if (result.data) trackDownload(result.data);
      else if (isOnTop('Booking')) showFailure(result);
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
