import type { notificationsTab as french } from '#core/i18n/fr/more/notificationsTab';
import type { Translated } from '#core/i18n/translated';

export const notificationsTab: Translated<typeof french> = {
  notifications: {
    title: 'Notifications',
    settings: 'Manage my notifications',
    days: { today: 'Today', yesterday: 'Yesterday' },
    connected: {
      noNotifMessage: 'You have no notifications',
      navMessage: 'To get updates on your trips here, ',
      navLink: 'log in',
    },
    notConnected: {
      noNotifMessage: 'No notifications for now',
      navMessage: 'Why not plan your next trip?',
      navLink: '',
    },
  },
};
