import { checkNotifications, requestNotifications } from 'react-native-permissions';
import type { NotificationPermission } from './notificationPermission.types';

export const notificationPermission: NotificationPermission = {
  ask: () => requestNotifications(['alert', 'sound', 'badge']),
  checkNotificationStatus: async () => (await checkNotifications()).status === 'granted',
};
