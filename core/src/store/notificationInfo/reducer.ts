import { createReducer } from '@reduxjs/toolkit';
import type { NotificationInfo } from '../../api/records';
import { loading, settled, type RequestState } from '../request';
import { loggedOut } from '../user/auth/actions';
import { fetchedNotificationInfo, fetchNotificationInfo } from './actions';

export const INITIAL_STATE: RequestState<NotificationInfo> = {};

export const notificationInfoReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchNotificationInfo, loading);
  builder.addCase(fetchedNotificationInfo, (state, result) => settled(state, result));
  // These keys open the customer's inbox.
  builder.addCase(loggedOut, () => INITIAL_STATE);
});
