import { type APITypes, Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { hasFailed } from '#app/components/requests/requestResult';
import { useAfterSalesNavigation } from '#app/design-system/navigation';
import { useIsOnTop } from '#app/design-system/navigation/useIsOnTop';
import { trackDownload } from './trackDownload';
import { isResaleConfirmationFailure, useBookingLoadFailure } from './useVedereviroErrorHandler';

const { resetAfterSale, loginByBookingNumberAndCrm, fetchBooking } = Store.AfterSale.actions;

type AccountBooking = Pick<APITypes.BookingSummaryRecord, 'bookingReference'>;

/** Opens a booking of the customer's account. Its page shows the loading, and most failures. */
export function useAccountBookingPressHandler() {
  const dispatch = useDispatch();
  const { navigate } = useAfterSalesNavigation();
  const showFailure = useBookingLoadFailure();
  const isOnTop = useIsOnTop();

  return ({ bookingReference: bookingNumber }: AccountBooking) => {
    const load = fetchBooking(bookingNumber, result => {
      if (result.data) trackDownload(result.data);
      else if (isResaleConfirmationFailure(result) && isOnTop('Booking')) showFailure(result);
    });

    dispatch(resetAfterSale());
    navigate('Booking', { bookingNumber });
    dispatch(
      loginByBookingNumberAndCrm(bookingNumber, login => {
        if (!hasFailed(login)) dispatch(load);
      }),
    );
  };
}
