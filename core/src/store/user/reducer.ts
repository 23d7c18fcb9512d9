import { combineReducers } from '@reduxjs/toolkit';
import { accountReducer } from './account/state';
import { authReducer, authRefreshReducer } from './auth/state';
import { bookingsReducer } from './bookings';
import { openTriesReducer } from './openTries';
import { vouchersReducer } from './vouchers';

export const userReducer = combineReducers({
  auth: authReducer,
  authRefresh: authRefreshReducer,
  account: accountReducer,
  bookings: bookingsReducer,
  vouchers: vouchersReducer,
  openTries: openTriesReducer,
});
