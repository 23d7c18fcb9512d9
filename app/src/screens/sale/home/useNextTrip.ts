import { useFocusEffect } from '@react-navigation/native';
import { type CommonTypes, Store } from '@zenta/core';
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useBookingOpener } from '#app/components/bookings/useBookingOpener';
import { useEffectOnChange } from '#app/design-system/hooks/useEffectOnChange';
import { pushMessaging } from '#app/tracking/push/pushMessaging';
import type { NextDepartureTrip } from './next-departure/nextDepartureModel';

const { actions, selectors } = Store.SavedBookings;

/** The props of the card about the next trip. Also keeps that trip up to date. */
export function useNextTrip() {
  const travel = useSelector(selectors.nextDepartureTripSelector);
  const travelTickets = useSelector(selectors.nextDepartureTripTicketsSelector);
  // A refresh of tickets that are there draws nothing.
  const travelLoading = useSelector(
    (state: CommonTypes.RootState) =>
      !travelTickets &&
      (selectors.fetchTicketsStatusSelector(state) === 'loading' ||
        Store.User.selectors.userBookingsStatusSelector(state) === 'loading'),
  );
  const travelPressHandler = useBookingOpener();
  useTripUpdates(travel);

  return (
    travel && {
      travel,
      travelTickets,
      travelLoading,
      travelPressHandler,
    }
  );
}

/** The props of the offer to resell the next trip. */
export function useResaleOffer() {
  const travel = useSelector(selectors.nextDepartureTripSelector);
  const openBooking = useBookingOpener();

  return {
    canShowNextDepartureResaleBanner: useSelector(
      selectors.canShowNextDepartureResaleBannerSelector,
    ),
    travelPressHandler: () => travel && openBooking(travel),
  };
}

function useTripUpdates(travel: NextDepartureTrip | null) {
  const dispatch = useDispatch();
  // The record is a new one at each poll of the live information.
  const tripId = travel && `${travel.bookingReference} ${travel.direction}`;

  useEffectOnChange(tripId, () => {
    if (!travel) return;
    dispatch(actions.getServiceInfo());
    pushMessaging.trackDownloadedTrip({
      bookingNumber: travel.bookingReference,
      isReturnTrip: !!travel.trainInboundTravelDate,
      direction: travel.direction,
      segments: travel.segments,
    });
  });

  useFocusEffect(
    useCallback(() => {
      if (tripId) dispatch(actions.refreshNextTripVedereviroEligibility());
    }, [dispatch, tripId]),
  );
}
