import { type APITypes, Store } from '@zenta/core';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { useLatest } from '../../design-system/hooks/useLatest';
import {
  type Funnel,
  type FunnelContext,
  type FunnelExtra,
  type FunnelStep,
  getEcommerceEventBuilder,
} from './eventTable';
import { getSaleTotal } from './prices';
import {
  useOptionsDataSelector,
  useResultTravelDataSelector,
  useSelectedDataSelector,
  useSelectedTicketByDirection,
} from './saleItems';
import { sendEcommerceEvent } from './sendEcommerceEvent';

function useOffers(direction: APITypes.Direction) {
  return {
    results: useResultTravelDataSelector({ direction }),
    options: useOptionsDataSelector({ direction }),
    ticket: useSelectedTicketByDirection({ direction }),
  };
}

function useFunnelContext(): FunnelContext {
  const { selectors } = Store.Sale;
  const booking = useSelector(selectors.bookingSelector);

  return {
    outbound: useOffers('outbound'),
    inbound: useOffers('inbound'),
    sale: {
      id: useSelector(selectors.trackingCartIdSelector),
      items: useSelectedDataSelector(),
      total: booking && getSaleTotal(booking),
      vouchers: useSelector(selectors.bookingVouchersSelector),
      booking,
    },
    afterSale: { items: [], vouchers: [] },
    bookingHash: useSelector(selectors.sha256EncryptedBookingNumberSelector),
  };
}

/**
 * Gives the function that reports a step of a funnel, from the state of the screen's last render.
 * It keeps its identity, so an effect that depends on it does not report twice.
 */
export function useEcommerceTracker() {
  const context = useLatest(useFunnelContext());

  return useCallback(
    <Name extends Funnel>(funnel: Name, step: FunnelStep<Name>, extra: FunnelExtra = {}) => {
      const build = getEcommerceEventBuilder(funnel, step, context.current);
      if (build) sendEcommerceEvent(build(extra), context.current.bookingHash);
    },
    [context],
  );
}
