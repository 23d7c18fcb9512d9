import { createAction, createReducer, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from './state';

export const resetNotifications = createAction('notification/reset');
export const setHasCommercialNotification = createAction<boolean>(
  'notification/hasCommercialNotificationSelector',
);
export const setHasTravelNotification = createAction<boolean>(
  'notification/hasTravelNotificationSelector',
);
export const setHasGlobalNotificationEnabled = createAction<boolean>(
  'notification/hasGlobalNotificationEnabledSelector',
);
export const setIsFreshInstall = createAction<boolean>('notification/isFreshInstallSelector');

const INITIAL_STATE = {
  /** The device's last result for the permission request. */
  hasGlobalNotificationEnabled: false,
  hasCommercialNotification: false,
  /** No permission has been granted since the app was installed. */
  isFreshInstall: true,
  hasTravelNotification: false,
};

type Preferences = typeof INITIAL_STATE;

const set =
  (key: keyof Preferences) =>
  (state: Preferences, { payload }: PayloadAction<boolean>) => ({ ...state, [key]: payload });

export const notificationReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(resetNotifications, () => INITIAL_STATE);
  builder.addCase(setHasCommercialNotification, set('hasCommercialNotification'));
  builder.addCase(setHasTravelNotification, set('hasTravelNotification'));
  builder.addCase(setHasGlobalNotificationEnabled, set('hasGlobalNotificationEnabled'));
  builder.addCase(setIsFreshInstall, set('isFreshInstall'));
});

const hasCommercialNotificationSelector = ({ notification }: RootState) =>
  notification.hasCommercialNotification;
const hasTravelNotificationSelector = ({ notification }: RootState) =>
  notification.hasTravelNotification;
const hasGlobalNotificationEnabledSelector = ({ notification }: RootState) =>
  notification.hasGlobalNotificationEnabled;
const isFreshInstallSelector = ({ notification }: RootState) => notification.isFreshInstall;

export const Notification = {
  actions: {
    resetNotifications,
    setHasCommercialNotification,
    setHasTravelNotification,
    setHasGlobalNotificationEnabled,
    setIsFreshInstall,
  },
  selectors: {
    hasCommercialNotificationSelector,
    hasTravelNotificationSelector,
    hasGlobalNotificationEnabledSelector,
    isFreshInstallSelector,
  },
};
