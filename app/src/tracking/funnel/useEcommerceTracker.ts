import { type APITypes, Store } from '@zenta/core';
import { useCallback } from 'react';
import { useLatest } from '#app/design-system/hooks/useLatest';
import { fireAndForget } from '#app/phone/fireAndForget';
import { useReading } from '#app/tracking/useReading';
import { useAfterSaleSelectedDataSelector } from './afterSaleItems';
import {
  type Funnel,
  type FunnelContext,
  type FunnelExtra,
  type FunnelStep,
  getEcommerceEventBuilder,
  type TrackedCart,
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

function useSaleCart(): TrackedCart {
  const { selectors } = Store.Sale;
  const booking = useReading(selectors.bookingSelector);

  return {
    id: useReading(selectors.trackingCartIdSelector),
    items: useSelectedDataSelector(),
    total: booking && getSaleTotal(booking),
    vouchers: useReading(selectors.bookingVouchersSelector) ?? [],
    booking,
  };
}

function useAfterSaleCart(): FunnelContext['afterSale'] {
  const { selectors } = Store.AfterSale;
  const { total, leftToPay } = useReading(selectors.cartRecapSelector)?.totalPrices ?? {};

  return {
    id: useReading(selectors.trackingCartIdSelector),
    items: useAfterSaleSelectedDataSelector(),
    total,
    leftToPay,
    vouchers: useReading(selectors.bookingVouchersSelector) ?? [],
    booking: useReading(selectors.bookingSelector),
  };
}

function useFunnelContext(): FunnelContext {
  const saleHash = useReading(Store.Sale.selectors.sha256EncryptedBookingNumberSelector);
  const afterSaleHash = useReading(Store.AfterSale.selectors.sha256EncryptedBookingNumberSelector);

  return {
    outbound: useOffers('outbound'),
    inbound: useOffers('inbound'),
    sale: useSaleCart(),
    afterSale: useAfterSaleCart(),
    bookingHash: saleHash ?? afterSaleHash,
  };
}

/**
 * Returns the function that reports a step of a funnel, from the state of the screen's last render.
 * It keeps its identity, so an effect that depends on it does not report twice.
 */
export function useEcommerceTracker() {
  const context = useLatest(useFunnelContext());

  return useCallback(
    <Name extends Funnel>(funnel: Name, step: FunnelStep<Name>, extra: FunnelExtra = {}) =>
      fireAndForget(() => {
        const build = getEcommerceEventBuilder(funnel, step, context.current);
        if (build) sendEcommerceEvent(build(extra), context.current.bookingHash);
      }, `No funnel event for "${funnel}", "${step}"`),
    [context],
  );
}
