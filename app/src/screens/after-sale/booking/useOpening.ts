// What the booking's page does by itself when a booking opens.
import { useIsFocused } from '@react-navigation/native';
import { type CommonTypes, Store } from '@zenta/core';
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

export const isLoginUnansweredSelector = (state: CommonTypes.RootState) =>
  selectors.hasAuthCancelledErrorSelector(state) ||
  selectors.hasAuthNetworkErrorSelector(state) ||
  selectors.authErrorSelector(state) === 'TIMEOUT_ERROR';

/**
 * Neither a login without a response nor an outage of the back end may cover the copy stored on the
 * device: the traveller may need its ticket. Only a link opens a booking without its number.
 */
export function useLoginFailurePage(bookingNumber: string) {
  const afterSales = useAfterSalesNavigation();
  const untilInFront = useUntilInFront();
  const error = useSelector(selectors.authErrorSelector);
  const isUnanswered = useSelector(isLoginUnansweredSelector);
  const isOutage = error === 'SERVER_ERROR' && !!bookingNumber;

  useEffectOnChange(error, () => {
    if (!error || isUnanswered || isOutage) return;
    void untilInFront().then(() => afterSales.push('InternalError', { isAfterSale: true }));
  });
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
