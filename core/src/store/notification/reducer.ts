import { createReducer, type PayloadAction } from '@reduxjs/toolkit';
import * as actions from './actions';

export const INITIAL_STATE = {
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
  builder.addCase(actions.resetNotifications, () => INITIAL_STATE);
  builder.addCase(actions.setHasCommercialNotification, set('hasCommercialNotification'));
  builder.addCase(actions.setHasTravelNotification, set('hasTravelNotification'));
  builder.addCase(actions.setHasGlobalNotificationEnabled, set('hasGlobalNotificationEnabled'));
  builder.addCase(actions.setIsFreshInstall, set('isFreshInstall'));
});
