import * as passengerUtils from '../../booking/passengers';
import { isSaleableService } from '../../utils/service';
import { calendarPricesSelectorsOf } from '../common/calendarPrices';
import { paymentSelectorsOf } from '../common/payment/state';
import { ticketsSelectorsOf } from '../ticketsSelectors';
import { cancelSale, resetSale } from './actions';
import {
  actuHomePageBlockSelector,
  bannersDataSelector,
  blocCmsBlockSelector,
  blocCmsErrorSelector,
  blocCmsSelector,
  blocCmsStatusSelector,
  countdownBlockSelector,
  covidHealthPassSelector,
  exchangeConditionsContentBlocCmsSelector,
  fetchAppCmsData,
  fetchBlocCms,
  hasSomeBannersSelector,
  homeContentImgBlocCmsSelector,
  isPVXDisabledSelector,
  packKelmBlocCmsSelector,
  packKelmNewBlocCmsSelector,
  passengersDescriptionCmsSelector,
  vedeReviroInfoBlocCmsSelector,
} from './blockCms';
import * as booking from './booking/actions';
import { bookingSelectors } from './booking/selectors';
import {
  calendarPivotPricesDataSelector,
  calendarPivotPricesErrorSelector,
  calendarPivotPricesStatusSelector,
  fetchCalendarPivotPrices,
} from './calendarPivotPrices';
import { calendarPricesSlice, fetchCalendarPrices } from './calendarPrices';
import { bookOneWayTicket, fetchJourneys, setJourneyParams } from './journeySearch/actions';
import * as journeySearchSelectors from './journeySearch/selectors';
import * as searchTrackingSelectors from './journeySearch/trackingSelectors';
import { fetchOptions, submitBothDirectionOptions, submitOptions } from './options/actions';
import * as options from './options/selectors';
import { paymentActions } from './payment/actions';
import { registerSalesOpeningNotification } from './salesOpening';
import * as seatMap from './seatMap/selectors';
import * as errorsSelectors from './selectors';
import { fetchTickets, ticketsSlice } from './tickets';
import * as selection from './userSelection';
import {
  resetSelection,
  selectAffiliateCode,
  selectPackage,
  selectService,
  setMilitaryPrompt,
  setSelectedServiceTrackingInfo,
} from './userSelection';
import * as resale from './vedereviro/actions';
import * as resaleSelectors from './vedereviro/selectors';
import {
  fetchZentaland,
  setZentalandFilters,
  zentalandEnabledLinesAndStationsSelector,
  zentalandErrorSelector,
  zentalandFilterSelector,
  zentalandRequestParamsSelector,
  zentalandStatusSelector,
} from './zentaland/state';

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
    selectService,
    setSelectedServiceTrackingInfo,
    selectPackage,
    resetSelection,
    setMilitaryPrompt,
    selectAffiliateCode,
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
    calendarPivotPricesStatusSelector,
    calendarPivotPricesErrorSelector,
    calendarPivotPricesDataSelector,
    zentalandStatusSelector,
    zentalandErrorSelector,
    zentalandRequestParamsSelector,
    zentalandFilterSelector,
    zentalandEnabledLinesAndStationsSelector,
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
    blocCmsStatusSelector,
    blocCmsErrorSelector,
    blocCmsSelector,
    blocCmsBlockSelector,
    covidHealthPassSelector,
    packKelmBlocCmsSelector,
    packKelmNewBlocCmsSelector,
    vedeReviroInfoBlocCmsSelector,
    homeContentImgBlocCmsSelector,
    exchangeConditionsContentBlocCmsSelector,
    isPVXDisabledSelector,
    passengersDescriptionCmsSelector,
    actuHomePageBlockSelector,
    countdownBlockSelector,
    bannersDataSelector,
    hasSomeBannersSelector,
    ...resaleSelectors,
  },
  utils: { ...passengerUtils, isSaleableService },
};
