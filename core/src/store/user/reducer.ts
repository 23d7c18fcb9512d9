import { combineReducers } from '@reduxjs/toolkit';
import { accountReducer } from './account/reducer';
import { authReducer, authRefreshReducer } from './auth/reducer';
import { bookingsReducer } from './bookings/reducer';
import { vouchersReducer } from './vouchers/reducer';

export const userReducer = combineReducers({
  auth: authReducer,
  authRefresh: authRefreshReducer,
  account: accountReducer,
  bookings: bookingsReducer,
  vouchers: vouchersReducer,
});
