import { phone } from '#app/phone/browser/phone';
import type { NotificationPermission } from './notificationPermission.types';

export const notificationPermission: NotificationPermission = {
  async ask() {
    phone.record('notificationPermission', 'ask');
    return { status: phone.settings.notifications ? 'granted' : 'blocked' };
  },

  async checkNotificationStatus() {
    phone.record('notificationPermission', 'checkNotificationStatus');
    return phone.settings.notifications;
  },
};
