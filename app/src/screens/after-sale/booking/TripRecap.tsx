import { type APITypes, Store } from '@zenta/core';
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
      serviceInfo={{ outbound: useServiceInfo('outbound'), inbound: useServiceInfo('inbound') }}
      canAddOptions={{ outbound: rules.canModifyOutbound, inbound: rules.canModifyInbound }}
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
