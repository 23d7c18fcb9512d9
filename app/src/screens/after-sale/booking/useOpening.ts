// What the booking's page does by itself when a booking opens.
import { useIsFocused } from '@react-navigation/native';
import { Store } from '@zenta/core';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  useAfterSalesNavigation,
  useEffectOnChange,
  useModalNavigation,
  useUntilInFront,
} from '#app/Hooks';

const { actions, selectors } = Store.AfterSale;

/** The copy stored on the device is shown when the network is slow or missing. */
export function useSavedCopy(bookingNumber: string) {
  const dispatch = useDispatch();

  useEffect(() => {
    if (bookingNumber)
      dispatch(Store.SavedBookings.actions.loadSavedBookingInAfterSale(bookingNumber));
  }, [dispatch, bookingNumber]);
}

/** A link that was cut short names no booking, so nothing would ever load. */
export function useBrokenLinkPage(namesBooking: boolean) {
  const afterSales = useAfterSalesNavigation();

  // Only as the page opens: later on, a logout may also leave it without a booking.
  useEffectOnChange(undefined, () => {
    if (!namesBooking) afterSales.push('InternalError', { isAfterSale: true });
  });
}

export function usePendingPayments() {
  const dispatch = useDispatch();
  const afterSales = useAfterSalesNavigation();
  const modals = useModalNavigation();
  const untilInFront = useUntilInFront();
  const isExchangeTunnel = useSelector(selectors.isExchangeTunnelSelector);
  const isAskedToPay = !!useSelector(selectors.bookingIsCRCPendingSelector);
  const isPaymentPending = !!useSelector(selectors.bookingIsPaymentPendingSelector);
  // `replace` takes the topmost screen, which must be this one.
  const isToBeReplaced = useIsFocused() && isPaymentPending && !isAskedToPay;

  useEffectOnChange(isAskedToPay, () => {
    if (!isAskedToPay) return;
    const ask = actions.applyTicketPath({}, () =>
      modals.navigate('PendingPaymentModal', { isExchangeTunnel }),
    );
    void untilInFront().then(() => dispatch(ask));
  });

  useEffectOnChange(isToBeReplaced, () => {
    if (!isToBeReplaced) return;
    afterSales.replace('BookingConfirmation', {
      isPaymentPending: true,
      isExchangeTunnel: false,
      allowBack: true,
    });
  });
}
