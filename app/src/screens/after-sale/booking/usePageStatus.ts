import { useIsFocused } from '@react-navigation/native';
import { type CommonTypes, Store } from '@zenta/core';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { holdsAbandonedChange } from './useFreshStart';

const { selectors } = Store.AfterSale;

/** The copy stored on the device comes after two seconds. */
const COPY_WAIT_MS = 2200;

const requestStatusSelector = (state: CommonTypes.RootState) =>
  selectors.authStatusSelector(state) === 'error'
    ? 'error'
    : selectors.bookingStatusSelector(state);

/** Whether the page has a booking that it may show. */
export function usePageStatus(): 'loading' | 'failed' | 'ready' {
  const hasData = useSelector(selectors.bookingHasDataSelector);
  const status = useSelector(requestStatusSelector);
  const holdsChange = useSelector(holdsAbandonedChange);
  const isFocused = useIsFocused();
  const [hasWaited, setWaited] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setWaited(true), COPY_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);

  // Its trains and passengers must not pass for booked while the firm booking is missing.
  const awaitsFirmBooking = isFocused && holdsChange && status !== 'success';
  if (hasData && !awaitsFirmBooking) return 'ready';
  return status === 'error' && hasWaited ? 'failed' : 'loading';
}
