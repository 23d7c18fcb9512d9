import { type CommonTypes, Store } from '@zenta/core';
import { useStore } from 'react-redux';
import { useAccountBookingPressHandler } from './useAccountBookingPressHandler';
import { useBookingPressHandler } from './useBookingPressHandler';

const { oldBookingsSelector, upcomingBookingsSelector } = Store.User.selectors;

/** Opens a booking of the customer's account, or one that only the device holds. */
export function useBookingOpener() {
  const openAsCustomer = useAccountBookingPressHandler();
  const openAsGuest = useBookingPressHandler();
  const store = useStore<CommonTypes.RootState>();

  return (booking: { bookingReference: string; email?: string }) => {
    const state = store.getState();
    const isInAccount = [...upcomingBookingsSelector(state), ...oldBookingsSelector(state)].some(
      ({ bookingReference }) => bookingReference === booking.bookingReference,
    );
    if (isInAccount) openAsCustomer(booking);
    else openAsGuest({ email: '', ...booking });
  };
}
