import { useFocusEffect } from '@react-navigation/native';
import { type CommonTypes, Store } from '@zenta/core';
import { useCallback } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { isLoginUnanswered } from './useOpening';

const { actions, selectors } = Store.AfterSale;

/** Every change starts on the booking's page, so nothing of the last one survives a return to it. */
export function useFreshStart() {
  const dispatch = useDispatch();
  const store = useStore<CommonTypes.RootState>();
  const hasData = useSelector(selectors.bookingHasDataSelector);
  const options = useSelector(selectors.bookingOptionsSelector);

  useFocusEffect(
    useCallback(() => {
      dispatch(actions.resetNavigation());
      const reload = reloadNeededBy(store.getState());
      if (reload) dispatch(reload);
    }, [dispatch, store]),
  );

  useFocusEffect(
    useCallback(() => {
      if (hasData) dispatch(actions.initializeBookingOptions(options));
    }, [dispatch, hasData, options]),
  );
}

function reloadNeededBy(state: CommonTypes.RootState) {
  const booking = selectors.bookingSelector(state);
  if (!booking) return undefined;
  const { bookingNumber, customer } = booking;

  // Opened without a network, the page has no token, and no action would work once it is back.
  if (isLoginUnanswered(state) && customer?.email)
    return actions.loginByBookingNumberAndEmail({ bookingNumber, email: customer.email });

  return holdsAbandonedChange(state) ? actions.fetchBooking(bookingNumber) : undefined;
}

/** On the booking's page, a pending change has run out or failed. A reload discards it. */
export const holdsAbandonedChange = (state: CommonTypes.RootState) =>
  !!selectors.bookingIsProvisionalSelector(state) &&
  !selectors.bookingIsCRCPendingSelector(state) &&
  !selectors.bookingIsPaymentPendingSelector(state);
