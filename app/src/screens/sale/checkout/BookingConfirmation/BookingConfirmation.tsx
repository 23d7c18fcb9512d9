import { useFocusEffect } from '@react-navigation/native';
import { type CartDetailsTypes, Store } from '@zenta/core';
import { useCallback, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useDisableGestureEffect, useRootTabNavigation, useStableValue } from '#app/Hooks';
import type { SalesRoutes, SalesScreenProps } from '#app/routes';
import * as ScreenContents from '#app/ScreenContents';
import { useEcommerceTracker } from '#app/tracking/funnel/useEcommerceTracker';
import { trackTripBooked } from '#app/tracking/push/tripEvents';
import { usePaidBooking } from './usePaidBooking';
import { useSaveTrip } from './useSaveTrip';

const { selectors } = Store.Sale;

export function BookingConfirmation({
  route: { params },
}: SalesScreenProps<'BookingConfirmation'>) {
  const tabs = useRootTabNavigation();
  const { bookingNumber, shareMessage } = useSelector(selectors.bookingConfirmationInfos);
  const recap = useSelector(selectors.confirmationRecapSelector);
  // Kept from before the reload: a reloaded booking has a total of 0, and no longer what was paid.
  const [totalPrices, setTotalPrices] = useState(recap.totalPrices);
  if (totalPrices.total === undefined && recap.totalPrices.total !== undefined)
    setTotalPrices(recap.totalPrices);
  const booking = usePaidBooking(params.isPaymentPending);
  const saveTrip = useSaveTrip();
  useDisableGestureEffect();
  usePurchaseEvents(params, recap);

  return (
    <ScreenContents.BookingConfirmation
      bookingNumber={bookingNumber}
      shareMessage={shareMessage}
      isPending={params.isPaymentPending}
      direction={recap.direction}
      outboundRecap={recap.outbound}
      inboundRecap={recap.inbound}
      totalPrices={totalPrices}
      onBookAgain={() => tabs.navigate('SearchEngine', {})}
      {...booking}
      {...saveTrip}
    />
  );
}

function usePurchaseEvents(
  { isPaymentPending, isPurchase = true }: SalesRoutes['BookingConfirmation'],
  recap: CartDetailsTypes.CartRecap,
) {
  const track = useEcommerceTracker();
  const isPaidPurchase = isPaymentPending === false && isPurchase;
  const outbound = useStableValue(recap.outbound);
  const inbound = useStableValue(recap.inbound);

  useFocusEffect(
    useCallback(() => {
      if (isPaidPurchase) track('saleConfirmation', 'purchase');
    }, [isPaidPurchase, track]),
  );

  useEffect(() => {
    if (outbound && isPurchase) trackTripBooked(outbound, inbound);
  }, [outbound, inbound, isPurchase]);
}
