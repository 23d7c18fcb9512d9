import { useIsFocused } from '@react-navigation/native';
import { Store } from '@zenta/core';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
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

  const showError = useEffectEvent(() => {
    if (isFocused) modals.navigate('ErrorModal');
  });

  useEffect(() => {
    if (hasSearchFailed) showError();
  }, [hasSearchFailed]);

  // A booking fails on a later screen: the error is shown when the traveller comes back here.
  useEffect(() => {
    if (hasBookingFailed && !isBookingErrorShown.current) showError();
    isBookingErrorShown.current = hasBookingFailed && (isFocused || isBookingErrorShown.current);
  }, [hasBookingFailed, isFocused]);
}
