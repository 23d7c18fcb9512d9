import { combineReducers } from '@reduxjs/toolkit';
import { resetSale } from './actions';
import { blockCmsReducer } from './blockCms/reducer';
import { bookingReducer } from './booking/reducer';
import { calendarPivotPricesReducer } from './calendarPivotPrices/reducer';
import { calendarPricesReducer } from './calendarPrices/reducer';
import { journeySearchReducer } from './journeySearch/reducer';
import { optionsReducer } from './options/reducer';
import { paymentReducer } from './payment/reducer';
import { paymentMethodsReducer } from './paymentMethods/reducer';
import { ticketsReducer } from './tickets/reducer';
import { userSelectionReducer } from './userSelection/reducer';
import { vedereviroReducer } from './vedereviro/reducer';
import { zentalandReducer } from './zentaland/reducer';

const subSlices = combineReducers({
  journeySearch: journeySearchReducer,
  calendarPrices: calendarPricesReducer,
  calendarPivotPrices: calendarPivotPricesReducer,
  userSelection: userSelectionReducer,
  booking: bookingReducer,
  options: optionsReducer,
  paymentMethods: paymentMethodsReducer,
  payment: paymentReducer,
  tickets: ticketsReducer,
  blockCms: blockCmsReducer,
  vedereviro: vedereviroReducer,
  zentaland: zentalandReducer,
});

/** The content blocks are loaded once for the whole run, so they outlive a reset. */
export const saleReducer: typeof subSlices = (state, action) =>
  subSlices(resetSale.match(action) ? { blockCms: state?.blockCms } : state, action);
