import { type APITypes, type CommonTypes, Store } from '@zenta/core';
import { useStore } from 'react-redux';
import { useWhileInFront } from '#app/Hooks';

/** Returns what follows an import: if the other tab lists the booking, that tab opens. */
export function useBookingAddedEffect(openOtherTab: () => void, isPast: boolean) {
  const store = useStore<CommonTypes.RootState>();
  const whileInFront = useWhileInFront();

  return whileInFront(({ bookingNumber }: APITypes.BookingRecord) => {
    const pastBookings = Store.SavedBookings.selectors.oldBookingsSelector(store.getState());
    const isListedAsPast = pastBookings.some(
      ({ bookingReference }) => bookingReference === bookingNumber,
    );
    if (isListedAsPast !== isPast) openOtherTab();
  });
}
