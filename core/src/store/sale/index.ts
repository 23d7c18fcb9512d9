import * as passengerUtils from '../../booking/passengers';
import { cancelSale, resetSale } from './actions';
import { fetchAppCmsData, fetchBlocCms } from './blockCms/actions';
import * as blockCmsSelectors from './blockCms/selectors';
import * as booking from './booking/actions';
import { fetchCalendarPivotPrices } from './calendarPivotPrices/actions';
import * as pivotSelectors from './calendarPivotPrices/selectors';
import { fetchCalendarPrices } from './calendarPrices/actions';
import * as calendarSelectors from './calendarPrices/selectors';
import { bookOneWayTicket, fetchJourneys, setJourneyParams } from './journeySearch/actions';
import * as journeySearchSelectors from './journeySearch/selectors';
import * as searchTrackingSelectors from './journeySearch/trackingSelectors';
import { fetchOptions, submitBothDirectionOptions, submitOptions } from './options/actions';
import * as payment from './payment/actions';
import * as paymentSelectors from './payment/selectors';
import { fetchPaymentMethods } from './paymentMethods/actions';
import * as paymentMethodsSelectors from './paymentMethods/selectors';
import { registerSalesOpeningNotification } from './salesOpening/actions';
import * as errorsSelectors from './selectors';
import { fetchTickets } from './tickets/actions';
import * as ticketsSelectors from './tickets/selectors';
import * as selectionActions from './userSelection/actions';
import * as resale from './vedereviro/actions';
import * as resaleSelectors from './vedereviro/selectors';
import { fetchZentaland, setZentalandFilters } from './zentaland/actions';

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
    fetchPaymentMethods,
    makePayment: payment.makePayment,
    makeApplePayment: payment.makeApplePayment,
    makeTokenPayment: payment.makeTokenPayment,
    paymentReset: payment.paymentReset,
    initApplePayment: payment.initApplePayment,
    makePaymentWithInvoiceTest: payment.makePaymentWithInvoiceTest,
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
    ...calendarSelectors,
    ...pivotSelectors,
    ...errorsSelectors,
    ...paymentMethodsSelectors,
    ...paymentSelectors,
    ...ticketsSelectors,
    ...blockCmsSelectors,
    ...resaleSelectors,
  },
  utils: passengerUtils,
};
