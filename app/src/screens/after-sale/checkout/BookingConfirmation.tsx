import { useFocusEffect } from '@react-navigation/native';
import { Store } from '@zenta/core';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { useCancellationStatus } from '#app/components/after-sale/useCancellationStatus';
import { PageLoader } from '#app/design-system/loaders/PageLoader';
import { useAfterSalesNavigation, useDisableGestureEffect, useRootTabNavigation } from '#app/Hooks';
import type { AfterSalesScreenProps } from '#app/routes';
import * as ScreenContents from '#app/ScreenContents';
import { useEcommerceTracker } from '#app/tracking/funnel/useEcommerceTracker';
import { ConfirmationWithoutDetails } from './ConfirmationWithoutDetails';
import { useChangedBooking } from './useChangedBooking';

const { selectors } = Store.AfterSale;

export function BookingConfirmation({
  route: { params },
}: AfterSalesScreenProps<'BookingConfirmation'>) {
  const afterSales = useAfterSalesNavigation();
  const tabs = useRootTabNavigation();
  const { bookingNumber, shareMessage } = useSelector(selectors.bookingConfirmationInfos);
  const isBookingPending = useSelector(selectors.bookingIsPaymentPendingSelector);
  const isPending = params?.isPaymentPending ?? isBookingPending ?? false;
  const { status, reload } = useChangedBooking(isPending);
  const details = useDetails();
  useDisableGestureEffect(!params?.allowBack);
  usePurchaseEvent(!isPending && params?.isPurchase !== false);

  const openBooking = () => afterSales.navigate('Booking', { bookingNumber });
  // While the payment is pending, the booking's page would only lead back here.
  const header = { bookingNumber, isPending, onAction: isPending ? undefined : openBooking };

  if (status === 'loading') return <PageLoader />;
  if (status === 'error')
    return <ConfirmationWithoutDetails {...header} openBooking={openBooking} onRefresh={reload} />;

  return (
    <ScreenContents.BookingConfirmation
      {...header}
      {...details}
      isAfterSale
      shareMessage={shareMessage}
      onBookAgain={() => tabs.navigate('SearchEngine', {})}
    />
  );
}

function useDetails() {
  const { direction, outbound, inbound, totalPrices } = useSelector(selectors.cartRecapSelector);

  return {
    ...useSelector(selectors.bookingDownloadSelector),
    direction,
    outboundRecap: outbound,
    inboundRecap: inbound,
    totalPrices,
    bookingStatus: useSelector(selectors.bookingStatusSelector),
    ticketConditions: useSelector(selectors.messageTicketConditionsSelector),
    cancellationStatus: useCancellationStatus(),
  };
}

function usePurchaseEvent(isPaidPurchase: boolean) {
  const track = useEcommerceTracker();

  useFocusEffect(
    useCallback(() => {
      if (isPaidPurchase) track('afterSaleConfirmation', 'purchase');
    }, [isPaidPurchase, track]),
  );
}
