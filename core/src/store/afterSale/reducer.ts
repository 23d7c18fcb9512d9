import { combineReducers } from '@reduxjs/toolkit';
import { resetAfterSale } from './actions';
import { bookingReducer } from './booking/reducer';
import { ticketsReducer } from './tickets/reducer';

const subSlices = combineReducers({ booking: bookingReducer, tickets: ticketsReducer });

export const afterSaleReducer: typeof subSlices = (state, action) =>
  subSlices(resetAfterSale.match(action) ? undefined : state, action);
