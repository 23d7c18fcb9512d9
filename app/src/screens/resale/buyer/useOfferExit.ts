import { useRootTabNavigation, useSalesNavigation } from '../../../Hooks';
import type { ResaleFunnel } from '../../../routes';

/** Gives the way out of an offer that was not taken: to where the buyer came from. */
export function useOfferExit(funnelType?: ResaleFunnel) {
  const sales = useSalesNavigation();
  const tabs = useRootTabNavigation();

  return () =>
    funnelType === 'resaleDirect'
      ? sales.navigate('SearchResults', { direction: 'outbound', trackingSubKey: 'outbound' })
      : tabs.navigate('SearchEngine', {});
}
