import {
  dropTickets,
  fetchTicketsStatus,
  getServiceInfo,
  loadSavedBookingInAfterSale,
  loadSavedTicketsInAfterSale,
  refreshNextTripVedereviroEligibility,
  refreshUpcomingBookingsCrm,
  refreshUpcomingBookingsNonCrm,
  saveSaleBooking,
} from './actions';
import {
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
    dropTickets,
    loadSavedBookingInAfterSale,
    loadSavedTicketsInAfterSale,
  },
  selectors: {
    oldBookingsSelector,
    upcomingBookingsSelector,
    nextDepartureTripSelector,
    fetchTicketsStatusSelector,
    nextDepartureTripTicketsSelector,
    serviceInfoSelector,
    canShowNextDepartureResaleBannerSelector,
  },
};
