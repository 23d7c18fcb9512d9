import { useIsFocused } from '@react-navigation/native';
import { type APITypes, Store } from '@zenta/core';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useCause } from '#app/components/failures/useCause';
import { useModalNavigation } from '#app/Hooks';

const { selectors } = Store.Sale;

/**
 * Shows each failure once. Closing the modal refocuses the screen, which must not open it again.
 */
export function useErrorModal() {
  const modals = useModalNavigation();
  const isFocused = useIsFocused();
  const hasSearchFailed = !!useSelector(selectors.journeySearchErrorSelector);
  const hasBookingFailed = useSelector(selectors.bookingStatusSelector) === 'error';
  const isBookingErrorShown = useRef(false);

  const searchCause = useCause(selectors.journeySearchErrorSelector);
  const bookingCause = useCause(selectors.bookingErrorSelector);

  const showError = useEffectEvent((cause: APITypes.Cause) => {
    if (isFocused) modals.navigate('ErrorModal', { cause });
  });
  const showSearchError = useEffectEvent(() => showError(searchCause));
  const showBookingError = useEffectEvent(() => showError(bookingCause));

  useEffect(() => {
    if (hasSearchFailed) showSearchError();
  }, [hasSearchFailed]);

  // A booking fails on a later screen: the error is shown when the traveller comes back here.
  useEffect(() => {
    if (hasBookingFailed && !isBookingErrorShown.current) showBookingError();
    isBookingErrorShown.current = hasBookingFailed && (isFocused || isBookingErrorShown.current);
  }, [hasBookingFailed, isFocused]);
}
