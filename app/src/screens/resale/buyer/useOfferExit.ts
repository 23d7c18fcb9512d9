import { useRootTabNavigation, useSalesNavigation } from '#app/Hooks';
import type { ResaleFunnel } from '#app/routes';
import { useInterruptedPurchase } from './useInterruptedPurchase';

/**
 * Returns the function that leaves an offer that was not taken, back to where the buyer came from.
 */
export function useOfferExit(funnelType?: ResaleFunnel) {
  const sales = useSalesNavigation();
  const tabs = useRootTabNavigation();
  const purchase = useInterruptedPurchase();

  return () => {
    if (funnelType === 'resaleDirect')
      sales.navigate('SearchResults', { direction: 'outbound', trackingSubKey: 'outbound' });
    else if (!purchase.resume()) tabs.navigate('SearchEngine', {});
  };
}
