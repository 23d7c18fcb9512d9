import { useFocusEffect } from '@react-navigation/native';
import { type CommonTypes, Store } from '@zenta/core';
import { useCallback } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';

const { actions, selectors } = Store.AfterSale;

function isLoginUnanswered(state: CommonTypes.RootState) {
  const failure = selectors.authErrorSelector(state);
  return !!failure && Store.Errors.causeOfText(failure) === 'connection';
}

/** Every change starts on the booking's page, so nothing of the last one survives a return to it. */
export function useFreshStart() {
  const dispatch = useDispatch();
  const store = useStore<CommonTypes.RootState>();
  const hasData = useSelector(selectors.bookingHasDataSelector);
  const options = useSelector(selectors.bookingOptionsSelector);
  const isOvertaken = useSelector(hasNewerCopy);

  useFocusEffect(useCallback(() => void dispatch(actions.resetNavigation()), [dispatch]));
  useFocusEffect(
    useCallback(() => {
      const state = store.getState();
      const bookingNumber = selectors.bookingNumberSelector(state);
      if (bookingNumber && (isOvertaken || isOutOfDate(state)))
        dispatch(actions.fetchBooking(bookingNumber));
    }, [dispatch, store, isOvertaken]),
  );

  useFocusEffect(
    useCallback(() => {
      if (hasData) dispatch(actions.initializeBookingOptions(options));
    }, [dispatch, hasData, options]),
  );
}

/** The device's copy was shown for lack of a network, or a change has ended badly. */
const isOutOfDate = (state: CommonTypes.RootState) =>
  isLoginUnanswered(state) ||
  !!selectors.bookingSelector(state)?.isStale ||
  holdsAbandonedChange(state);

/**
 * The tickets, or the refresh when the app is opened again, have brought a change that was made
 * elsewhere, or after the app had given it up.
 */
function hasNewerCopy(state: CommonTypes.RootState) {
  const { bookingNumber = '', lastModified = '' } = selectors.bookingSelector(state) ?? {};
  const copy = Store.SavedBookings.selectors.savedTripSelector(bookingNumber)(state)?.booking;
  return !!copy?.isAftersale && copy.lastModified > lastModified;
}

/** A pending change that is back on the booking's page has expired or failed. */
export const holdsAbandonedChange = (state: CommonTypes.RootState) =>
  !!selectors.bookingIsProvisionalSelector(state) &&
  !selectors.bookingIsCRCPendingSelector(state) &&
  !selectors.bookingIsPaymentPendingSelector(state);
