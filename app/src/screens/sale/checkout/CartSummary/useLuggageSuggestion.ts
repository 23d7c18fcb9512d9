import { useIsFocused } from '@react-navigation/native';
import { type CommonTypes, Store } from '@zenta/core';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useModalNavigation } from '#app/Hooks';

const { selectors } = Store.Sale;

/** The directions for which luggage is worth suggesting, if any. */
function directionWithoutLuggage(state: CommonTypes.RootState) {
  const { direction, outbound, inbound } = selectors.cartRecapSelector(state);
  const isSwitchedOn = selectors.blocCmsBlockSelector('POPBAG_Activation')(state);
  // This package includes a piece of luggage.
  const plus = selectors.bookingHasZentaPlusPackageSelector(state);
  if (!(outbound || inbound) || !isSwitchedOn || plus.outbound || plus.inbound) return undefined;

  const hasLuggage =
    direction === 'both'
      ? selectors.outboundHasLuggageSelector(state) && selectors.inboundHasLuggageSelector(state)
      : selectors.hasLuggageSelector(state);
  return hasLuggage ? undefined : direction;
}

/** Suggests luggage once, and never over a page that lies above the cart. */
export function useLuggageSuggestion() {
  const { navigateOnce } = useModalNavigation();
  const isFocused = useIsFocused();
  const trackingSubKey = useSelector(directionWithoutLuggage);

  useEffect(() => {
    if (trackingSubKey && isFocused) navigateOnce('SuggestAddLuggageModal', { trackingSubKey });
  }, [trackingSubKey, isFocused, navigateOnce]);
}
