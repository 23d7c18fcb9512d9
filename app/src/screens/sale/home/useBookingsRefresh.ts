import { useFocusEffect } from '@react-navigation/native';
import { Store } from '@zenta/core';
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';

const { refreshUpcomingBookingsCrm, refreshUpcomingBookingsNonCrm } = Store.SavedBookings.actions;

/** Keeps the bookings on the device up to date. */
export function useBookingsRefresh() {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(Store.User.selectors.isAuthenticatedSelector);

  useFocusEffect(
    useCallback(() => {
      if (!isLoggedIn) return void dispatch(refreshUpcomingBookingsNonCrm());

      dispatch(
        Store.User.actions.fetchBookings(({ error, cancelled }) => {
          if (!error && !cancelled) dispatch(refreshUpcomingBookingsCrm());
        }),
      );
    }, [dispatch, isLoggedIn]),
  );
}
