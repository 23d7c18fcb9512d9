import * as passengerUtils from '../../booking/passengers';
import { getServiceInfos } from '../../utils/service';
import { calendarPricesSelectorsOf } from '../common/calendarPrices';
import { paymentSelectorsOf } from '../common/payment/state';
import { ticketsSelectorsOf } from '../ticketsSelectors';
import { resetAfterSale, submitOptions } from './actions';
import {
  authErrorSelector,
  authStatusSelector,
  dataReceived,
  frontMessageErrorSelector,
  hasAuthCancelledErrorSelector,
  hasAuthNetworkErrorSelector,
  loginByBookingNumberAndCrm,
  loginByBookingNumberAndEmail,
  loginByDeeplink,
  logout,
  notAvailableForToOrGroupSelector,
  refresh,
  refreshTokenSelector,
  resendTicket,
  rootSelector,
  tokenSelector,
} from './auth/state';
import * as booking from './booking/actions';
import { bookingSelectors } from './booking/selectors';
import { calendarPricesSlice, fetchCalendarPrices } from './calendarPrices';
import {
  addedBookingOptionsSelector,
  initialBookingOptionsSelector,
  initializeBookingOptions,
  resetBookingOptions,
} from './initialBookingOptions';
import { fetchBookingJourneys, fetchJourneys } from './journeySearch/actions';
import * as journeySearchSelectors from './journeySearch/selectors';
import * as navigationSelectors from './navigation/selectors';
import {
  appliedPath,
  applyInitialPath,
  applyPendingPaymentPath,
  applyRcPaymentPath,
  applyTicketPath,
  removeSeatMapFromPath,
  resetNavigation,
} from './navigation/state';
import { fetchOptions, setSelectedOptions } from './options/actions';
import * as options from './options/selectors';
import { paymentActions } from './payment';
import {
  fetchedPreRefundDetails,
  fetchPreRefundDetails,
  getRefundFormLink,
  refundDetailsDataSelector,
  refundDetailsErrorSelector,
  refundDetailsModalSelector,
  refundDetailsStatusSelector,
  refundPaymentDataSelector,
  refundPaymentErrorSelector,
  refundPaymentStatusSelector,
  submitRefundPayment,
  submittedRefundPayment,
} from './refund';
import {
  confirmRefundVoucher,
  hasRefundVoucherErrorSelector,
  refundVoucher,
  refundVoucherDataSelector,
  refundVoucherErrorMessageSelector,
  refundVoucherErrorSelector,
  refundVoucherStatusSelector,
  refundVoucherTypeModalSelector,
} from './refundVoucher';
import * as seatMapSelectors from './seatMap/selectors';
import * as overallSelectors from './selectors';
import {
  fetchedServiceInfo,
  fetchServiceInfo,
  getServiceInfoByDirectionSelector,
  getServiceInfoSummaryByDirectionSelector,
} from './serviceInfo';
import {
  destinationStationsSelector,
  errorSelector,
  fetchStations,
  originStationsSelector,
  selectedStationsSelector,
  stationsSelector,
  statusSelector,
} from './stations';
import { fetchTickets, resetTickets, ticketsSlice } from './tickets';
import { trackingCartIdSelector } from './tracking';
import {
  isFullZentaSlowSelector,
  isZentaSlowSelector,
  kelmMessageUfrSelector,
  selectedPackageDescriptionSelector,
  selectedPackageSelector,
  selectPackage,
  selectService,
  serviceInfosSelector,
  serviceSelector,
} from './userSelection';
import { resetVedereviro, sellerCancelRegistration, sellerSignUp } from './vedereviro/actions';
import {
  vedereviroErrorMessageSelector,
  vedereviroIsLoadingSelector,
} from './vedereviro/selectors';
import {
  fetchVouchers,
  vouchersDataSelector,
  vouchersErrorSelector,
  vouchersStatusSelector,
} from './vouchers';

// Actions that only workers dispatch, and selectors that only the core reads, are left out.
const { dataReceived: _received, ...authActions } = {
  loginByBookingNumberAndEmail,
  loginByDeeplink,
  loginByBookingNumberAndCrm,
  refresh,
  logout,
  dataReceived,
  resendTicket,
};
const {
  fetchedBooking: _fetched,
  rebookedBooking: _rebooked,
  cancelledJourneysBooking: _cancelled,
  confirmedBooking: _confirmed,
  updatedBooking: _updated,
  staleActions: _stale,
  ...bookingActions
} = booking;
const {
  rootSelector: _root,
  refreshTokenSelector: _refresh,
  ...loginSelectors
} = {
  rootSelector,
  authStatusSelector,
  authErrorSelector,
  frontMessageErrorSelector,
  tokenSelector,
  refreshTokenSelector,
  hasAuthCancelledErrorSelector,
  hasAuthNetworkErrorSelector,
  notAvailableForToOrGroupSelector,
};
const { offerSelector: _offer, productsSelector: _products, ...optionsSelectors } = options;

export const AfterSale = {
  actions: {
    resetAfterSale,
    ...authActions,
    ...bookingActions,
    initializeBookingOptions,
    resetBookingOptions,
    fetchJourneys,
    fetchBookingJourneys,
    fetchCalendarPrices,
    applyTicketPath,
    applyInitialPath,
    applyPendingPaymentPath,
    applyRcPaymentPath,
    appliedPath,
    resetNavigation,
    removeSeatMapFromPath,
    fetchOptions,
    submitOptions,
    setSelectedOptions,
    ...paymentActions.requests,
    fetchVouchers,
    confirmRefundVoucher,
    refundVoucher,
    fetchPreRefundDetails,
    fetchedPreRefundDetails,
    getRefundFormLink,
    submitRefundPayment,
    submittedRefundPayment,
    fetchTickets,
    resetTickets,
    selectService,
    selectPackage,
    fetchStations,
    resetVedereviro,
    sellerSignUp,
    sellerCancelRegistration,
    fetchServiceInfo,
    fetchedServiceInfo,
  },
  selectors: {
    ...loginSelectors,
    ...bookingSelectors,
    ...overallSelectors,
    ...journeySearchSelectors,
    ...calendarPricesSelectorsOf(calendarPricesSlice),
    ...navigationSelectors,
    ...optionsSelectors,
    ...paymentSelectorsOf(state => state.afterSale),
    vouchersStatusSelector,
    vouchersErrorSelector,
    vouchersDataSelector,
    refundVoucherStatusSelector,
    refundVoucherErrorSelector,
    hasRefundVoucherErrorSelector,
    refundVoucherDataSelector,
    refundVoucherTypeModalSelector,
    refundVoucherErrorMessageSelector,
    ...ticketsSelectorsOf(ticketsSlice),
    refundDetailsStatusSelector,
    refundDetailsErrorSelector,
    refundDetailsDataSelector,
    refundDetailsModalSelector,
    refundPaymentStatusSelector,
    refundPaymentErrorSelector,
    refundPaymentDataSelector,
    ...seatMapSelectors,
    initialBookingOptionsSelector,
    addedBookingOptionsSelector,
    serviceSelector,
    selectedPackageSelector,
    serviceInfosSelector,
    isZentaSlowSelector,
    isFullZentaSlowSelector,
    kelmMessageUfrSelector,
    selectedPackageDescriptionSelector,
    statusSelector,
    errorSelector,
    stationsSelector,
    originStationsSelector,
    destinationStationsSelector,
    selectedStationsSelector,
    vedereviroErrorMessageSelector,
    vedereviroIsLoadingSelector,
    trackingCartIdSelector,
    getServiceInfoByDirectionSelector,
    getServiceInfoSummaryByDirectionSelector,
  },
  utils: { ...passengerUtils, getServiceInfos },
};
