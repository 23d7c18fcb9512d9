import { createReducer } from '@reduxjs/toolkit';
import { takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { NotificationInfo as InboxKeys } from '#core/api/records';
import { createActionWithCallback, createResultAction } from './actions';
import { tokenSelector as bookingTokenSelector } from './afterSale/auth/state';
import { ensureBookingToken } from './afterSale/auth/workers';
import { loading, settled, type RequestState } from './request';
import { dataOf } from './responses';
import { call, sagaWithCallback, select } from './saga';
import { settle } from './settle';
import type { RootState } from './state';
import { ensureCrmToken, whileLoggedIn } from './user/auth/crmToken';
import { logout, tokenSelector as crmTokenSelector } from './user/auth/state';

export const fetchNotificationInfo =
  createActionWithCallback<InboxKeys>()('notification-info/fetch');
export const fetchedNotificationInfo = createResultAction<InboxKeys>('notification-info/fetched');

const INITIAL_STATE: RequestState<InboxKeys> = {};

export const notificationInfoReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchNotificationInfo, loading);
  builder.addCase(fetchedNotificationInfo, (state, result) => settled(state, result));
  // These keys open the customer's inbox.
  builder.addCase(logout, () => INITIAL_STATE);
});

export function* watchNotificationInfo() {
  yield takeLatest(fetchNotificationInfo.type, sagaWithCallback(getNotificationInfoSaga));
}

const getNotificationInfoSaga = () =>
  settle(fetchedNotificationInfo, askForInfo(), {
    isAwaited: state => state.notificationInfo.status,
  });

function* askForInfo() {
  const bookingToken = (yield* select(bookingTokenSelector)) && (yield* ensureBookingToken());
  const crmToken = (yield* select(crmTokenSelector)) && (yield* ensureCrmToken());

  const asking = call(getApi().getNotificationInfo, crmToken ?? bookingToken);
  return dataOf(yield* whileLoggedIn(asking));
}

export const NotificationInfo = {
  actions: { fetchNotificationInfo, fetchedNotificationInfo },
  selectors: {
    notificationInfoSelector: (state: RootState) => state.notificationInfo.data,
    errorSelector: (state: RootState) => state.notificationInfo.error,
  },
};
