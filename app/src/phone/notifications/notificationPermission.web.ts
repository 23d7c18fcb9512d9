import { phone } from '#app/phone/browser/phone';
import type { NotificationPermission } from './notificationPermission.types';

export const notificationPermission: NotificationPermission = {
  ask: async () => phone.record('notificationPermission', 'ask'),

  async checkNotificationStatus() {
    phone.record('notificationPermission', 'checkNotificationStatus');
    return phone.settings.notifications;
  },
};
