import { type APITypes, type BookingTypes, type CartDetailsTypes, Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useCancellationStatus } from '#app/components/after-sale/useCancellationStatus';
import { CartSummaryBody } from '#app/components/cart-summary/CartSummaryBody';
import { useModalNavigation } from '#app/Hooks';
import { useChangeStart } from './useChangeStart';

const { selectors } = Store.AfterSale;

export function TripRecap({ bookingNumber }: { bookingNumber: string }) {
  const modals = useModalNavigation();
  const { startAt } = useChangeStart();
  const rules = useSelector(selectors.bookingRulesSelector);
  const { outbound, inbound, direction, totalPrices } = useSelector(selectors.cartRecapSelector);
  const news = { outbound: useServiceInfo('outbound'), inbound: useServiceInfo('inbound') };

  const cancelResale = (way: APITypes.Direction) =>
    modals.navigate('SellerCancelRegistrationModal', {
      bookingNumber,
      data: { outbound: way === 'outbound', inbound: way === 'inbound' },
      trackingSubKey: way,
    });

  return (
    <CartSummaryBody
      hidePrices
      showServiceName
      scope="after-sale"
      state="initial"
      direction={direction}
      outboundRecap={outbound}
      inboundRecap={inbound}
      totalPrices={totalPrices}
      bookingStatus={useSelector(selectors.bookingStatusSelector)}
      isExchangeTunnel={useSelector(selectors.isExchangeTunnelSelector)}
      cancellationStatus={useCancellationStatus()}
      cancelOverrides={useSelector(selectors.cancelOverridesSelector)}
      hasDelayedSegmentLegalInfo={useSelector(selectors.hasDelayedSegmentLegalInfoSelector)}
      serviceInfo={news}
      canAddOptions={{
        outbound: rules.canModifyOutbound && !isCalledOff(outbound, news.outbound),
        inbound: rules.canModifyInbound && !isCalledOff(inbound, news.inbound),
      }}
      addOptionsActions={{
        outbound: () => startAt('options-outbound', { requiresOutboundModification: true }),
        inbound: () => startAt('options-inbound', { requiresInboundModification: true }),
      }}
      onCancelResale={cancelResale}
    />
  );
}

const useServiceInfo = (direction: APITypes.Direction) =>
  useSelector(selectors.getServiceInfoSummaryByDirectionSelector(direction));

/** Whether a train that the traveller has kept does not run. */
const isCalledOff = (
  journey?: CartDetailsTypes.CartInfos,
  news?: BookingTypes.ServiceInfoSummary,
) =>
  !!journey?.segments.some((train, index) => {
    const { departure, arrival } = news?.segmentsDelayEvents[index] ?? {};
    const isBlocked = departure?.blocked && arrival?.blocked;
    return !train.isCancelled && (train.serviceCrossedOut || isBlocked);
  });
