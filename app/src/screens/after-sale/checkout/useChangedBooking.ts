import { type APITypes, Store } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { resultOf } from '../../../components/failures/requestResult';
import { useEffectOnChange } from '../../../design-system/hooks/useEffectOnChange';
import { pushMessaging } from '../../../tracking/push/pushMessaging';

const { actions, selectors } = Store.AfterSale;

/** Reads the booking again now that its change is firm. */
export function useChangedBooking(bookingNumber = '') {
  const dispatch = useDispatch();
  const isUnread = useSelector(selectors.bookingIsProvisionalSelector);
  const isLoggedIn = useSelector(Store.User.selectors.isLoggedInSelector);
  const [status, setStatus] = useState<'loading' | 'success' | 'error'>('loading');

  async function read() {
    const { data } = await resultOf<APITypes.BookingRecord>(onComplete =>
      dispatch(actions.fetchBookingWithoutRevert(bookingNumber, onComplete)),
    );
    setStatus(data ? 'success' : 'error');
    if (!data) return;
    if (isLoggedIn) dispatch(Store.User.actions.fetchBookings());
    pushMessaging.trackDownloadedBookingEvent(data, 'outbound');
    pushMessaging.trackDownloadedBookingEvent(data, 'inbound');
  }

  useEffectOnChange(bookingNumber, () => {
    if (!bookingNumber) return;
    // The payment has made the old tickets void, whether or not the new ones can be had.
    if (isUnread) dispatch(Store.SavedBookings.actions.dropTickets(bookingNumber));
    void read();
  });

  function reload() {
    setStatus('loading');
    void read();
  }

  return { status, reload };
}
