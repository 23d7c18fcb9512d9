import { useFocusEffect } from '@react-navigation/native';
import { type CommonTypes, Store } from '@zenta/core';
import { useCallback, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  useBookingLoadFailure,
  useVedereviroErrorHandler,
} from '../../../../components/bookings/useVedereviroErrorHandler';
import { useLatest } from '../../../../design-system/hooks/useLatest';
import { useRootTabNavigation } from '../../../../Hooks';
import { pushMessaging } from '../../../../tracking/push/pushMessaging';

const { AfterSale, SavedBookings, User } = Store;
const { actions, selectors } = Store.Sale;

/** Reloads the booking now that it is paid, stores it on the device, and leads to its page. */
export function usePaidBooking() {
  const dispatch = useDispatch();
  const tabs = useRootTabNavigation();
  const showFailure = useBookingLoadFailure();
  const openBooking = useVedereviroErrorHandler();
  const { bookingNumber, contactEmail } = useSelector(selectors.bookingConfirmationInfos);
  const isTicketAvailable = useSelector(selectors.isTicketAvailableSelector);
  const ticketAvailableFrom = useSelector(selectors.ticketAvailableFromSelector);
  const isLoggedIn = useSelector(User.selectors.isLoggedInSelector);
  const [isKept, setKept] = useState(false);
  const hasTried = useRef(false);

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
        onResult?.(result);
      }),
    );

  // Closing the error tries again. That attempt fails silently, or the error could not be left.
  const keep = useLatest(() => {
    if (isKept) return;
    read(hasTried.current ? undefined : result => result.data || showFailure(result));
    hasTried.current = true;
  });
  useFocusEffect(useCallback(() => keep.current(), [keep]));

  const onAction = () => {
    if (!bookingNumber || !contactEmail) return tabs.navigate('MyBookings');

    const login = { email: contactEmail, bookingNumber };
    dispatch(AfterSale.actions.loginByBookingNumberAndEmail(login));
    read(result => openBooking(result, bookingNumber));
  };

  return {
    onAction,
    ticketAvailableFrom,
    // The record from before the payment has neither tickets nor a date for them.
    isTicketAvailable: isTicketAvailable || (!isKept && !ticketAvailableFrom),
    ticketConditions: useSelector(selectors.messageTicketConditionsSelector),
    bookingStatus: useSelector(selectors.bookingStatusSelector),
  };
}
