import { combineReducers } from '@reduxjs/toolkit';
import {
  createPaymentMethodsReducer,
  createPaymentReducer,
} from '#core/store/common/payment/state';
import { resetAfterSale } from './actions';
import { authReducer } from './auth/state';
import { bookingReducer, revertedAfterSale } from './booking/state';
import { calendarPricesReducer } from './calendarPrices';
import { initialBookingOptionsReducer } from './initialBookingOptions';
import { journeySearchReducer } from './journeySearch/state';
import { navigationReducer } from './navigation/state';
import { optionsReducer } from './options/state';
import { paymentActions } from './payment';
import { refundReducer } from './refund';
import { refundVoucherReducer } from './refundVoucher';
import { serviceInfoReducer } from './serviceInfo';
import { stationsReducer } from './stations';
import { ticketsReducer } from './tickets';
import { trackingReducer } from './tracking';
import { userSelectionReducer } from './userSelection';
import { vedereviroReducer } from './vedereviro';
import { vouchersReducer } from './vouchers';

const subSlices = combineReducers({
  auth: authReducer,
  booking: bookingReducer,
  journeySearch: journeySearchReducer,
  calendarPrices: calendarPricesReducer,
  navigation: navigationReducer,
  options: optionsReducer,
  payment: createPaymentReducer(paymentActions, revertedAfterSale),
  paymentMethods: createPaymentMethodsReducer(paymentActions),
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

export const afterSaleReducer: typeof subSlices = (state, action) => {
  const next = subSlices(resetAfterSale.match(action) ? undefined : state, action);

  // An import loads a booking without a reset. Nothing of the previous booking may show on it.
  const before = state?.booking?.data?.bookingNumber;
  const after = next.booking.data?.bookingNumber;
  const isAnother = before && after && before !== after;
  return isAnother ? subSlices({ auth: next.auth, booking: next.booking }, action) : next;
};
