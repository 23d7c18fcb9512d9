import * as passengerUtils from '../../booking/passengers';
import { getServiceInfos } from '../../utils/service';
import { calendarPricesSelectorsOf } from '../common/calendarPrices';
import { paymentSelectorsOf } from '../common/payment/selectors';
import { ticketsSelectorsOf } from '../ticketsSelectors';
import { resetAfterSale } from './actions';
import * as auth from './auth/actions';
import * as authSelectors from './auth/selectors';
import * as booking from './booking/actions';
import { bookingSelectors } from './booking/selectors';
import { fetchCalendarPrices } from './calendarPrices/actions';
import { calendarPricesSlice } from './calendarPrices/slices';
import * as initialOptionsActions from './initialBookingOptions/actions';
import * as initialOptionsSelectors from './initialBookingOptions/selectors';
import { fetchBookingJourneys, fetchJourneys } from './journeySearch/actions';
import * as journeySearchSelectors from './journeySearch/selectors';
import * as navigationActions from './navigation/actions';
import * as navigationSelectors from './navigation/selectors';
import { fetchOptions, setSelectedOptions, submitOptions } from './options/actions';
import * as options from './options/selectors';
import { paymentActions } from './payment/actions';
import * as refundActions from './refund/actions';
import * as refundSelectors from './refund/selectors';
import { confirmRefundVoucher, refundVoucher } from './refundVoucher/actions';
import * as refundVoucherSelectors from './refundVoucher/selectors';
import * as seatMapSelectors from './seatMap/selectors';
import * as overallSelectors from './selectors';
import { fetchedServiceInfo, fetchServiceInfo } from './serviceInfo/actions';
import * as serviceInfoSelectors from './serviceInfo/selectors';
import { fetchStations } from './stations/actions';
import * as stationsSelectors from './stations/selectors';
import { fetchTickets, resetTickets } from './tickets/actions';
import { ticketsSlice } from './tickets/slices';
import { trackingCartIdSelector } from './tracking/selectors';
import * as selectionActions from './userSelection/actions';
import * as selectionSelectors from './userSelection/selectors';
import { resetVedereviro, sellerCancelRegistration, sellerSignUp } from './vedereviro/actions';
import {
  vedereviroErrorMessageSelector,
  vedereviroIsLoadingSelector,
} from './vedereviro/selectors';
import { fetchVouchers } from './vouchers/actions';
import * as vouchersSelectors from './vouchers/selectors';

// Actions that only workers dispatch, and selectors that only the core reads, are left out.
const { dataReceived: _received, ...authActions } = auth;
const {
  fetchedBooking: _fetched,
  rebookedBooking: _rebooked,
  cancelledJourneysBooking: _cancelled,
  confirmedBooking: _confirmed,
  updatedBooking: _updated,
  staleActions: _stale,
  ...bookingActions
} = booking;
const { rootSelector: _root, refreshTokenSelector: _refresh, ...loginSelectors } = authSelectors;
const { offerSelector: _offer, productsSelector: _products, ...optionsSelectors } = options;

export const AfterSale = {
  actions: {
    resetAfterSale,
    ...authActions,
    ...bookingActions,
    ...initialOptionsActions,
    fetchJourneys,
    fetchBookingJourneys,
    fetchCalendarPrices,
    ...navigationActions,
    fetchOptions,
    submitOptions,
    setSelectedOptions,
    ...paymentActions.requests,
    fetchVouchers,
    confirmRefundVoucher,
    refundVoucher,
    ...refundActions,
    fetchTickets,
    resetTickets,
    ...selectionActions,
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
    ...vouchersSelectors,
    ...refundVoucherSelectors,
    ...ticketsSelectorsOf(ticketsSlice),
    ...refundSelectors,
    ...seatMapSelectors,
    ...initialOptionsSelectors,
    ...selectionSelectors,
    ...stationsSelectors,
    vedereviroErrorMessageSelector,
    vedereviroIsLoadingSelector,
    trackingCartIdSelector,
    ...serviceInfoSelectors,
  },
  utils: { ...passengerUtils, getServiceInfos },
};
