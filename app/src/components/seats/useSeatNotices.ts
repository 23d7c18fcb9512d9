import type { APITypes } from '@zenta/core';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { SaleOrAfterSale } from '#app/components/saleOrAfterSale';
import { useModalNavigation } from '#app/design-system/navigation';

type Options = { direction: APITypes.Direction; isAfterSale: boolean; isExchangeTunnel?: boolean };

/** Tells the traveller, once each, about a bench on the way and about a nearly full train. */
export function useSeatNotices(
  { selectors }: SaleOrAfterSale,
  { direction, isAfterSale, isExchangeTunnel = false }: Options,
) {
  const { navigateOnce } = useModalNavigation();
  const shouldDisplay = useSelector(selectors.shouldDisplaySeatMapSelector(direction));
  const hasBench = useSelector(selectors.bookingHasBenchSelector);
  const hasMultiSegments = useSelector(selectors.bookingHasMultiSegmentsSelector);
  const isPartlyOnBench = shouldDisplay && hasBench && hasMultiSegments;

  useEffect(() => {
    if (!isPartlyOnBench) return;
    const tracking = {
      trackingSubKey: direction,
      ...(isAfterSale && { funnelType: 'afterSales' }),
    };
    navigateOnce('ChooseSeatModal', { direction, isAfterSale, isExchangeTunnel, ...tracking });
  }, [isPartlyOnBench, navigateOnce, direction, isAfterSale, isExchangeTunnel]);

  return { handleHasNotEnoughSeats: () => navigateOnce('SeatMapNearlyFull', { isAfterSale }) };
}
