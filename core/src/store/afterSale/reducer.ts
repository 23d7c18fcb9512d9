/*
 * Combines the after-sale slices and adds the rules that span several of them. Each action first
 * goes through the separate reducers, and then the bill and the booking are brought into line with
 * each other. An open bill survives a reset together with its session. When the booking number
 * changes, everything but session, booking and bill starts afresh.
 */
import { combineReducers, type Action } from '@reduxjs/toolkit';
import { isProvisional } from '#core/booking/afterSale/rules';
import {
  createBillReducer,
  isOpen,
  NO_BILL,
  outlivesLogout,
  withBillOfBooking,
  withPaidBooking,
} from '#core/store/common/payment/bill';
import {
  createPaymentMethodsReducer,
  createPaymentReducer,
} from '#core/store/common/payment/state';
import { resetAfterSale } from './actions';
import { authReducer } from './auth/state';
import {
  bookingReducer,
  fetchBookingWithoutRevert,
  fetchedBooking,
  revertedAfterSale,
} from './booking/state';
import { calendarPricesReducer } from './calendarPrices';
import { initialBookingOptionsReducer } from './initialBookingOptions';
import { journeySearchReducer } from './journeySearch/state';
import { navigationReducer } from './navigation/state';
import { optionsReducer } from './options/state';
import { paymentActions } from './payment';
import { refundReducer } from './refundLink';
import { refundVoucherReducer } from './recredit';
import { serviceInfoReducer } from './serviceInfo';
import { stationsReducer } from './stations';
import { ticketsReducer } from './tickets';
import { trackingReducer } from './tracking';
import { userSelectionReducer } from './userSelection';
import { vedereviroReducer } from './vedereviro';
import { vouchersReducer } from './vouchers';

/**
 * The payment slice also listens to revertedAfterSale, so giving up a change clears the refusal of
 * its payment. The bill slice likewise receives fetchBookingWithoutRevert.
 */
const subSlices = combineReducers({
  auth: authReducer,
  booking: bookingReducer,
  journeySearch: journeySearchReducer,
  calendarPrices: calendarPricesReducer,
  navigation: navigationReducer,
  options: optionsReducer,
  payment: createPaymentReducer(paymentActions, revertedAfterSale),
  paymentMethods: createPaymentMethodsReducer(paymentActions),
  bill: createBillReducer(paymentActions, fetchBookingWithoutRevert),
  vouchers: vouchersReducer,
  refundVoucher: refundVoucherReducer,
  tickets: ticketsReducer,
  refund: refundReducer,
  userSelection: userSelectionReducer,
  stations: stationsReducer,
  initialBookingOptions: initialBookingOptionsReducer,
  vedereviro: vedereviroReducer,
  tracking: trackingReducer,
  serviceInfo: serviceInfoReducer,
});

/**
 * Taken from the reducer's parameter, so it covers the undefined state of the first call and the
 * partial states passed in below.
 */
type AfterSaleState = Parameters<typeof subSlices>[0];

/** What is being paid outlives a reset, with the session that can tell how the payment ends. */
const keptOf = (state: AfterSaleState) =>
  state?.bill && isOpen(state.bill) ? { bill: state.bill, auth: state.auth } : {};

/** The booking was read without a pending change, so it shows how the last payment has ended. */
const tellsOfPayment = (action: Action) =>
  fetchedBooking.match(action) && !action.error && !isProvisional(action.payload);

/**
 * Runs the slices, then applies the first rule that fits. The order matters, as each return keeps
 * the later rules from touching the bill or the booking.
 */
function reduce(state: AfterSaleState, action: Action) {
  // On a reset, slices missing from the kept part reach their reducers as undefined and so take
  // their initial state.
  const next = subSlices(resetAfterSale.match(action) ? keptOf(state) : state, action);
  // The check uses the bill after the action, so a bill that is still open is not thrown away by a
  // booking that happens to be read.
  if (tellsOfPayment(action) && !isOpen(next.bill)) return { ...next, bill: NO_BILL };
  if (fetchBookingWithoutRevert.match(action)) return withPaidBooking(next);
  // In the ordinary case the bill is matched to the booking. Only when the bill outlives a logout
  // is the earlier booking put back, and that needs an earlier state that has one.
  if (!state?.booking || !outlivesLogout(next.bill, action)) return withBillOfBooking(next);
  return { ...next, booking: state.booking };
}

export const afterSaleReducer: typeof subSlices = (state, action) => {
  const next = reduce(state, action);

  // An import loads a booking without a reset. Nothing of the previous booking may show on it.
  const before = state?.booking?.data?.bookingNumber;
  // Compared after the action, so the switch is noticed on the very action that brings the new
  // booking.
  const after = next.booking.data?.bookingNumber;
  // Going from 'ONEWAY' to 'RETURN' clears the other slices. A first booking, a booking that is
  // closed and a reload of the same number do not.
  if (!before || !after || before === after) return next;
  // The omitted slices start from their initial state. Session, booking and bill receive the same
  // action a second time here, so their reducers have to bear the repetition.
  return subSlices({ auth: next.auth, booking: next.booking, bill: next.bill }, action);
};
