import { useIsFocused } from '@react-navigation/native';
import { type CommonTypes, Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { holdsAbandonedChange } from './useFreshStart';
import { useIsCopyAwaited } from './useIsCopyAwaited';

const { selectors } = Store.AfterSale;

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
  const isCopyAwaited = useIsCopyAwaited();

  // The trains and passengers of an abandoned change must not look booked.
  const awaitsFirmBooking = isFocused && holdsChange && status !== 'success';
  if (hasData && !awaitsFirmBooking) return 'ready';
  return status === 'error' && !isCopyAwaited ? 'failed' : 'loading';
}
