import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { CartSummaryBody } from '#app/components/cart-summary/CartSummaryBody';
import { TravelRecap } from '#app/components/cart-summary/TravelRecap';
import { Page, Specimen, useReport } from '#app/gallery/Specimen';
import { useSampleBooking } from '#app/gallery/useSampleBooking';

const { selectors } = Store.AfterSale;

const DELAYED = {
  travelPlatform: '12',
  delayEventSummary: { when: 'departure' as const, event: { delay: 15, message: 'Travaux' } },
  segmentsDelayEvents: [],
  segmentsPlatforms: [],
  segmentsStops: [],
};

export function SummaryPage() {
  const { choices } = useSampleBooking();
  const [shown, report] = useReport();
  const { outbound, inbound, totalPrices } = useSelector(selectors.cartRecapSelector);
  const rules = useSelector(selectors.bookingRulesSelector);
  const cancelOverrides = useSelector(selectors.cancelOverridesSelector);

  return (
    <Page>
      <Specimen title="Booking">
        {choices}
        {shown}
      </Specimen>
      <Specimen title="CartSummaryBody" ground="page">
        <CartSummaryBody
          scope="after-sale"
          state="initial"
          direction="both"
          outboundRecap={outbound}
          inboundRecap={inbound}
          totalPrices={totalPrices}
          cancellationStatus={{
            isOutboundCancel: rules?.cancelledOutbound,
            isInboundCancel: rules?.cancelledInbound,
          }}
          cancelOverrides={cancelOverrides}
          hasDelayedSegmentLegalInfo={{ outbound: true, inbound: true }}
          canAddOptions={{ outbound: true }}
          addOptionsActions={{ outbound: () => report('add options') }}
          showServiceName
          containerStyle={{ paddingHorizontal: 0 }}
        />
      </Specimen>
      {outbound ? (
        <Specimen title="TravelRecap: always open, delayed, up for resale">
          <TravelRecap
            direction="outbound"
            date={outbound.date}
            segments={outbound.segments}
            total={outbound.totalPrice}
            messageCo2={outbound.messageCo2}
            serviceInfo={DELAYED}
            isPendingResale
            onCancelResale={() => report('cancel resale')}
          />
        </Specimen>
      ) : null}
    </Page>
  );
}
