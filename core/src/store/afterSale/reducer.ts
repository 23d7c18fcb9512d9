import { combineReducers } from '@reduxjs/toolkit';
import { resetAfterSale } from './actions';
import { authReducer } from './auth/reducer';
import { bookingReducer } from './booking/reducer';
import { ticketsReducer } from './tickets/reducer';

const subSlices = combineReducers({
  auth: authReducer,
  booking: bookingReducer,
  tickets: ticketsReducer,
});

export const afterSaleReducer: typeof subSlices = (state, action) =>
  subSlices(resetAfterSale.match(action) ? undefined : state, action);
