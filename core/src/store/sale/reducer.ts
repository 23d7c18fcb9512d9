import { combineReducers } from '@reduxjs/toolkit';
import { blockCmsReducer } from '#core/store/blockCms';
import {
  createBillReducer,
  outlivesLogout,
  withBillOfBooking,
  withPaidBooking,
} from '#core/store/common/payment/bill';
import {
  createPaymentMethodsReducer,
  createPaymentReducer,
} from '#core/store/common/payment/state';
import { resetSale } from './actions';
import { bookingReducer, fetchBooking } from './booking/state';
import { calendarPivotPricesReducer } from './calendarPivotPrices';
import { calendarPricesReducer } from './calendarPrices';
import { journeySearchReducer } from './journeySearch/state';
import { optionsReducer } from './options/state';
import { paymentActions } from './payment/actions';
import { ticketsReducer } from './tickets';
import { userSelectionReducer } from './userSelection';
import { vedereviroReducer } from './vedereviro/state';
import { zentalandReducer } from './zentaland/state';

const subSlices = combineReducers({
  journeySearch: journeySearchReducer,
  calendarPrices: calendarPricesReducer,
  calendarPivotPrices: calendarPivotPricesReducer,
  userSelection: userSelectionReducer,
  booking: bookingReducer,
  options: optionsReducer,
  paymentMethods: createPaymentMethodsReducer(paymentActions),
  payment: createPaymentReducer(paymentActions),
  bill: createBillReducer(paymentActions, fetchBooking),
  tickets: ticketsReducer,
  blockCms: blockCmsReducer,
  vedereviro: vedereviroReducer,
  zentaland: zentalandReducer,
});

type SaleState = Partial<ReturnType<typeof subSlices>>;

/**
 * What outlives a reset: the content blocks, which are loaded once for the whole run, the map of
 * prices, to which the traveller returns from the trains of a new sale, and what is being paid.
 */
const keptOf = (state?: SaleState) => ({
  blockCms: state?.blockCms,
  zentaland: state?.zentaland,
  bill: state?.bill,
});

export const saleReducer: typeof subSlices = (state, action) => {
  const next = subSlices(resetSale.match(action) ? keptOf(state) : state, action);
  if (fetchBooking.match(action)) return withPaidBooking(next);
  if (!state?.booking || !outlivesLogout(next.bill, action)) return withBillOfBooking(next);
  return { ...next, booking: state.booking, tickets: state.tickets ?? next.tickets };
};
