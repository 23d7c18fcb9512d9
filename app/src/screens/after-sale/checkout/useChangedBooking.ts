import { Store } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useSend } from '#app/components/requests/useRequest';
import { useEffectOnChange } from '#app/Hooks';
import { pushMessaging } from '#app/tracking/push/pushMessaging';

const { actions, selectors } = Store.AfterSale;

/** Reads the booking again now that its change is firm. */
export function useChangedBooking(isPaymentPending: boolean) {
  const dispatch = useDispatch();
  const send = useSend();
  const booking = useSelector(selectors.paidBookingSelector);
  const bookingNumber = booking?.bookingNumber ?? '';
  const isUnread = useSelector(selectors.bookingIsProvisionalSelector) || booking?.crcPending;
  const isLoggedIn = useSelector(Store.User.selectors.isLoggedInSelector);
  const [status, setStatus] = useState<'loading' | 'success' | 'error'>('loading');

  async function read() {
    const { data } = await send(done => actions.fetchBookingWithoutRevert(bookingNumber, done));
    setStatus(data ? 'success' : 'error');
    if (!data) return;
    if (isLoggedIn) dispatch(Store.User.actions.fetchBookings());
    pushMessaging.trackDownloadedBookingEvent(data, 'outbound');
    pushMessaging.trackDownloadedBookingEvent(data, 'inbound');
  }

  useEffectOnChange(bookingNumber, () => {
    if (!booking) return;
    // The old trains and tickets must leave the device even if the booking cannot be read.
    if (isUnread && !isPaymentPending)
      dispatch(Store.SavedBookings.actions.savePaidBooking(booking));
    void read();
  });

  function reload() {
    setStatus('loading');
    void read();
  }

  return { status, reload };
}
