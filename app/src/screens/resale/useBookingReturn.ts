import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useAfterSalesNavigation } from '#app/Hooks';

/** Returns the function that closes all modals above the page of the open booking. */
export function useBookingReturn() {
  const afterSales = useAfterSalesNavigation();
  const bookingNumber = useSelector(Store.AfterSale.selectors.bookingNumberSelector);

  return () => afterSales.navigate('Booking', bookingNumber ? { bookingNumber } : undefined);
}
