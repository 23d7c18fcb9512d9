import type { RootState } from '../state';

export const hasCommercialNotificationSelector = ({ notification }: RootState) =>
  notification.hasCommercialNotification;
export const hasTravelNotificationSelector = ({ notification }: RootState) =>
  notification.hasTravelNotification;
export const hasGlobalNotificationEnabledSelector = ({ notification }: RootState) =>
  notification.hasGlobalNotificationEnabled;
export const isFreshInstallSelector = ({ notification }: RootState) => notification.isFreshInstall;
