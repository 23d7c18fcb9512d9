import { useFocusEffect } from '@react-navigation/native';
import { Store } from '@zenta/core';
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';

const { refreshUpcomingBookingsCrm, refreshUpcomingBookingsNonCrm } = Store.SavedBookings.actions;

/** For the pages that show the bookings: brings the account's list and the copies up to date. */
export function useBookingsRefresh() {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(Store.User.selectors.isAuthenticatedSelector);

  useFocusEffect(
    useCallback(() => {
      if (isLoggedIn) dispatch(Store.User.actions.fetchBookings());
      dispatch(isLoggedIn ? refreshUpcomingBookingsCrm() : refreshUpcomingBookingsNonCrm());
    }, [dispatch, isLoggedIn]),
  );
}
