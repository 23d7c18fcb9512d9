import { useRootTabNavigation, useSalesNavigation } from '#app/Hooks';
import type { ResaleFunnel } from '#app/routes';

/**
 * Returns the function that leaves an offer that was not taken, back to where the buyer came from.
 */
export function useOfferExit(funnelType?: ResaleFunnel) {
  const sales = useSalesNavigation();
  const tabs = useRootTabNavigation();

  return () =>
    funnelType === 'resaleDirect'
      ? sales.navigate('SearchResults', { direction: 'outbound', trackingSubKey: 'outbound' })
      : tabs.navigate('SearchEngine', {});
}
