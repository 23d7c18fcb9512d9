import { createAction } from '@reduxjs/toolkit';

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
