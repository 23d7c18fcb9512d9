import { useFocusEffect } from '@react-navigation/native';
import { type CommonTypes, Store } from '@zenta/core';
import { useCallback, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  isResaleConfirmationFailure,
  useBookingLoadFailure,
  useVedereviroErrorHandler,
} from '#app/components/bookings/useVedereviroErrorHandler';
import { useLatest, useRootTabNavigation, useWhileInFront } from '#app/Hooks';
import { pushMessaging } from '#app/tracking/push/pushMessaging';

const { AfterSale, SavedBookings, User } = Store;
const { actions, selectors } = Store.Sale;

/** Reloads the booking now that it is paid, stores it on the device, and leads to its page. */
export function usePaidBooking(isPaymentPending?: boolean) {
  const dispatch = useDispatch();
  const tabs = useRootTabNavigation();
  const whileInFront = useWhileInFront();
  const showLoss = useBookingLoadFailure();
  const openBooking = useVedereviroErrorHandler();
  const { bookingNumber, contactEmail } = useSelector(selectors.bookingConfirmationInfos);
  const isTicketAvailable = useSelector(selectors.isTicketAvailableSelector);
  const ticketAvailableFrom = useSelector(selectors.ticketAvailableFromSelector);
  const isLoggedIn = useSelector(User.selectors.isLoggedInSelector);
  const unread = useLatest(useSelector(selectors.bookingSelector));
  const [isKept, setKept] = useState(false);
  const [isUnavailable, setUnavailable] = useState(false);
  const hasShownLoss = useRef(false);

  const read = (onResult?: CommonTypes.OnComplete) =>
    dispatch(
      actions.fetchBooking(result => {
        if (result.data && !isKept) {
          dispatch(SavedBookings.actions.saveSaleBooking(result.data));
          // A customer's tickets tab shows the account's list, also without a network.
          if (isLoggedIn) dispatch(User.actions.fetchBookings());
          pushMessaging.trackDownloadedBookingEvent(result.data, 'outbound');
          pushMessaging.trackDownloadedBookingEvent(result.data, 'inbound');
          setKept(true);
        }
        // A paid trip must be on the device even if it cannot be read, but not a resold seat that the
        // traveller did not get.
        const isLost = isResaleConfirmationFailure(result);
        if (!result.data && !isKept && unread.current && !isPaymentPending && !isLost)
          dispatch(SavedBookings.actions.savePaidBooking(unread.current));
        setUnavailable(!result.data && !isLost);
        if (onResult) whileInFront(onResult)(result);
      }),
    );

  const keep = useLatest(() => {
    if (isKept) return;
    read(result => {
      // Closing the modal reads again, and must not reopen it.
      if (!isResaleConfirmationFailure(result) || hasShownLoss.current) return;
      hasShownLoss.current = true;
      showLoss(result);
    });
  });
  useFocusEffect(useCallback(() => keep.current(), [keep]));

  const onAction = () => {
    if (!bookingNumber || !contactEmail) return tabs.navigate('MyBookings');

    const login = { email: contactEmail, bookingNumber };
    dispatch(AfterSale.actions.resetAfterSale());
    dispatch(AfterSale.actions.loginByBookingNumberAndEmail(login));
    read(result => openBooking(result, bookingNumber));
  };

  return {
    onAction,
    onRefresh: isUnavailable ? () => read() : undefined,
    ticketAvailableFrom,
    // Until the reload succeeds the record is the unpaid one, which has no tickets: offer them anyway.
    isTicketAvailable: isTicketAvailable || (!isKept && !ticketAvailableFrom),
    ticketConditions: useSelector(selectors.messageTicketConditionsSelector),
    bookingStatus: useSelector(selectors.bookingStatusSelector),
  };
}
