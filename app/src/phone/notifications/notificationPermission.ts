import { checkNotifications, requestNotifications } from 'react-native-permissions';
import type { NotificationPermission } from './notificationPermission.types';

export const notificationPermission: NotificationPermission = {
  // The second argument decides whether Android asks again after a refusal. iOS never does.
  ask: () => requestNotifications(['alert', 'sound', 'badge'], async () => false),
  checkNotificationStatus: async () => (await checkNotifications()).status === 'granted',
};
