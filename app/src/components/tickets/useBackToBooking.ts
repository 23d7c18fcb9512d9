import { Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { useAfterSalesNavigation } from '#app/design-system/navigation/nestedNavigation';
import { useNavigationHelpers } from '#app/design-system/navigation/useNavigationHelpers';

export type BookingAccess = {
  isAfterSale?: boolean;
  bookingNumber?: string;
  contactEmail?: string;
};

/** Leads to the booking's own page. From a sale, that ends the sale and needs a login first. */
export function useBackToBooking({
  isAfterSale,
  bookingNumber,
  contactEmail: email,
}: BookingAccess) {
  const dispatch = useDispatch();
  const { navigate } = useAfterSalesNavigation();
  const { resetToAfterSales } = useNavigationHelpers();

  return () => {
    if (isAfterSale || !bookingNumber || !email) return navigate('Booking');

    resetToAfterSales();
    dispatch(Store.AfterSale.actions.resetAfterSale());
    // The page shows the loading.
    navigate('Booking', { bookingNumber });
    dispatch(Store.AfterSale.actions.loginByBookingNumberAndEmail({ email, bookingNumber }));
  };
}
