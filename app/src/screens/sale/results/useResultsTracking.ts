import { useFocusEffect } from '@react-navigation/native';
import { type APITypes, Store } from '@zenta/core';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { useStableValue } from '#app/Hooks';
import { useSaleSearchODTrackingData, useSearchODTracking } from '#app/tracking/funnel/searchOD';
import { useEcommerceTracker } from '#app/tracking/funnel/useEcommerceTracker';
import { trackJourneyChosen } from '#app/tracking/push/tripEvents';

const LIST_DELAY_MS = 100;
const FUNNELS = {
  outbound: 'saleResultOutboundTravel',
  inbound: 'saleResultInboundTravel',
} as const;

/** Reports the search and its list. Returns the function that reports the chosen journey. */
export function useResultsTracking(direction: APITypes.Direction, hadComparePrices?: boolean) {
  const track = useEcommerceTracker();
  const funnel = FUNNELS[direction];
  const services = useStableValue(
    useSelector(Store.Sale.selectors.journeySearchServicesByDirectionSelector(direction)),
  );

  useFocusEffect(
    useCallback(() => {
      if (services.length === 0) return;
      const timer = setTimeout(() => track(funnel, 'list'), LIST_DELAY_MS);
      return () => clearTimeout(timer);
    }, [services, funnel, track]),
  );

  const search = useSaleSearchODTrackingData(direction);
  const variants = [search?.variant, hadComparePrices && 'dates flexibles'];
  useSearchODTracking(search && { ...search, variant: variants.filter(Boolean).join(', ') });

  return (service: APITypes.Service) => {
    track(funnel, 'select', { journeySearchService: service });
    trackJourneyChosen(service);
  };
}
