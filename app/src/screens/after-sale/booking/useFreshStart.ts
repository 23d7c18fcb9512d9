import { useFocusEffect } from '@react-navigation/native';
import { type CommonTypes, Store } from '@zenta/core';
import { useCallback } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';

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

      // A change that has run out or failed must not be shown as booked. A reload discards it.
      const bookingNumber = numberOfAbandonedChange(store.getState());
      if (bookingNumber) dispatch(actions.fetchBooking(bookingNumber));
    }, [dispatch, store]),
  );

  useFocusEffect(
    useCallback(() => {
      if (hasData) dispatch(actions.initializeBookingOptions(options));
    }, [dispatch, hasData, options]),
  );
}

function numberOfAbandonedChange(state: CommonTypes.RootState) {
  const isAbandoned =
    selectors.bookingIsProvisionalSelector(state) &&
    !selectors.bookingIsCRCPendingSelector(state) &&
    !selectors.bookingIsPaymentPendingSelector(state);
  return isAbandoned ? selectors.bookingNumberSelector(state) : undefined;
}
