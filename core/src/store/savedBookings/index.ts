import {
  fetchTicketsStatus,
  getServiceInfo,
  loadSavedBookingInAfterSale,
  loadSavedTicketsInAfterSale,
  refreshNextTripVedereviroEligibility,
  refreshUpcomingBookingsCrm,
  refreshUpcomingBookingsNonCrm,
  savePaidBooking,
  saveSaleBooking,
} from './actions';
import {
  allOldBookingsSelector,
  allUpcomingBookingsSelector,
  canShowNextDepartureResaleBannerSelector,
  fetchTicketsStatusSelector,
  nextDepartureTripSelector,
  nextDepartureTripTicketsSelector,
  oldBookingsSelector,
  serviceInfoSelector,
  upcomingBookingsSelector,
} from './selectors';

export const SavedBookings = {
  actions: {
    getServiceInfo,
    refreshUpcomingBookingsCrm,
    refreshUpcomingBookingsNonCrm,
    fetchTicketsStatus,
    refreshNextTripVedereviroEligibility,
    saveSaleBooking,
    savePaidBooking,
    loadSavedBookingInAfterSale,
    loadSavedTicketsInAfterSale,
  },
  selectors: {
    allOldBookingsSelector,
    allUpcomingBookingsSelector,
    oldBookingsSelector,
    upcomingBookingsSelector,
    nextDepartureTripSelector,
    fetchTicketsStatusSelector,
    nextDepartureTripTicketsSelector,
    serviceInfoSelector,
    canShowNextDepartureResaleBannerSelector,
  },
};
