import { isSaleableService } from '../../utils/service';
import * as passengerUtils from '../../booking/passengers';
import { calendarPricesSelectorsOf } from '../common/calendarPrices/selectors';
import { paymentSelectorsOf } from '../common/payment/selectors';
import { ticketsSelectorsOf } from '../ticketsSelectors';
import { cancelSale, resetSale } from './actions';
import { fetchAppCmsData, fetchBlocCms } from './blockCms/actions';
import * as blockCmsSelectors from './blockCms/selectors';
import * as booking from './booking/actions';
import { bookingSelectors } from './booking/selectors';
import { fetchCalendarPivotPrices } from './calendarPivotPrices/actions';
import * as pivotSelectors from './calendarPivotPrices/selectors';
import { fetchCalendarPrices } from './calendarPrices/actions';
import { calendarPricesSlice } from './calendarPrices/slices';
import { bookOneWayTicket, fetchJourneys, setJourneyParams } from './journeySearch/actions';
import * as journeySearchSelectors from './journeySearch/selectors';
import * as searchTrackingSelectors from './journeySearch/trackingSelectors';
import { fetchOptions, submitBothDirectionOptions, submitOptions } from './options/actions';
import * as options from './options/selectors';
import { paymentActions } from './payment/actions';
import { registerSalesOpeningNotification } from './salesOpening/actions';
import * as seatMap from './seatMap/selectors';
import * as errorsSelectors from './selectors';
import { fetchTickets } from './tickets/actions';
import { ticketsSlice } from './tickets/slices';
import * as selectionActions from './userSelection/actions';
import * as selection from './userSelection/selectors';
import * as resale from './vedereviro/actions';
import * as resaleSelectors from './vedereviro/selectors';
import { fetchZentaland, setZentalandFilters } from './zentaland/actions';
import * as zentalandSelectors from './zentaland/selectors';

export const Sale = {
  actions: {
    resetSale,
    fetchJourneys,
    setJourneyParams,
    bookOneWayTicket,
    fetchCalendarPrices,
    fetchCalendarPivotPrices,
    fetchZentaland,
    setZentalandFilters,
    cancelSale,
    ...selectionActions,
    addBookingVoucher: booking.addBookingVoucher,
    cancelBooking: booking.cancelBooking,
    confirmBooking: booking.confirmBooking,
    deleteBookingVoucher: booking.deleteBookingVoucher,
    fetchBooking: booking.fetchBooking,
    refreshBooking: booking.refreshBooking,
    resetBooking: booking.resetBooking,
    revertOptions: booking.revertOptions,
    revertTravels: booking.revertTravels,
    updateBookingContacts: booking.updateBookingContacts,
    updateBookingSeats: booking.updateBookingSeats,
    updatedBookingSeats: booking.updatedBookingSeats,
    updateExpiryStatus: booking.updateExpiryStatus,
    watchBooking: booking.watchBooking,
    updateOptins: booking.updateOptins,
    bypassedUpdateBookingSeats: booking.bypassedUpdateBookingSeats,
    fetchOptions,
    submitOptions,
    submitBothDirectionOptions,
    ...paymentActions.requests,
    fetchTickets,
    fetchBlocCms,
    fetchAppCmsData,
    resetVedereviro: resale.resetVedereviro,
    preOrder: resale.preOrder,
    assignSellers: resale.assignSellers,
    assignDirectSellers: resale.assignDirectSellers,
    declineMatching: resale.declineMatching,
    declinedMatching: resale.declinedMatching,
    fetchJourney: resale.fetchJourney,
    registerSalesOpeningNotification,
  },
  selectors: {
    ...journeySearchSelectors,
    ...searchTrackingSelectors,
    ...calendarPricesSelectorsOf(calendarPricesSlice),
    ...pivotSelectors,
    ...zentalandSelectors,
    ...errorsSelectors,
    affiliateCodeSelector: selection.affiliateCodeSelector,
    hasZentaSlowSelector: selection.hasZentaSlowSelector,
    isZentaSlowBySegmentSelector: selection.isZentaSlowBySegmentSelector,
    isFullZentaSlowSelector: selection.isFullZentaSlowSelector,
    kelmMessageUfrSelector: selection.kelmMessageUfrSelector,
    militaryPromptSelector: selection.militaryPromptSelector,
    selectedPackageInfosSelector: selection.selectedPackageInfosSelector,
    selectedPackageSelector: selection.selectedPackageSelector,
    selectedServicePackagesSelector: selection.selectedServicePackagesSelector,
    serviceInfosSelector: selection.serviceInfosSelector,
    serviceSelector: selection.serviceSelector,
    selectedServiceTrackingInfoSelector: selection.selectedServiceTrackingInfoSelector,
    ...bookingSelectors,
    allOptionsSelector: options.allOptionsSelector,
    optionsSelector: options.optionsSelector,
    optionsStatusSelector: options.optionsStatusSelector,
    seatmapAvailableSelector: options.seatmapAvailableSelector,
    segmentsSeatmapsAvailableSelector: options.segmentsSeatmapsAvailableSelector,
    ...paymentSelectorsOf(state => state.sale),
    isBookingMixedSelector: seatMap.isBookingMixedSelector,
    isSeatMapEnabledSelector: seatMap.isSeatMapEnabledSelector,
    seatMapParametersSelector: seatMap.seatMapParametersSelector,
    shouldDisplaySeatMapSelector: seatMap.shouldDisplaySeatMapSelector,
    previousSegmentsSeatRecapSelector: seatMap.previousSegmentsSeatRecapSelector,
    nextSegmentsSeatRecapSelector: seatMap.nextSegmentsSeatRecapSelector,
    ...ticketsSelectorsOf(ticketsSlice),
    ...blockCmsSelectors,
    ...resaleSelectors,
  },
  utils: { ...passengerUtils, isSaleableService },
};
