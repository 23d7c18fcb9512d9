import { type APITypes, Store } from '@zenta/core';
import { useCallback, useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { resultOf } from '../../../components/failures/requestResult';
import { pushMessaging } from '../../../tracking/push/pushMessaging';

const { fetchBookingWithoutRevert } = Store.AfterSale.actions;

/** Reads the booking again now that its change is firm. */
export function useChangedBooking(bookingNumber = '') {
  const dispatch = useDispatch();
  const [status, setStatus] = useState<'loading' | 'success' | 'error'>('loading');

  const read = useCallback(() => {
    void resultOf<APITypes.BookingRecord>(onComplete =>
      dispatch(fetchBookingWithoutRevert(bookingNumber, onComplete)),
    ).then(({ data }) => {
      setStatus(data ? 'success' : 'error');
      if (!data) return;
      pushMessaging.trackDownloadedBookingEvent(data, 'outbound');
      pushMessaging.trackDownloadedBookingEvent(data, 'inbound');
    });
  }, [dispatch, bookingNumber]);

  useEffect(() => {
    if (bookingNumber) read();
  }, [bookingNumber, read]);

  function reload() {
    setStatus('loading');
    read();
  }

  return { status, reload };
}
