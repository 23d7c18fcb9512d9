/**
 * Words the notification list, with one set of empty-list texts for a signed-in user and one for a
 * visitor. navMessage and navLink form one sentence when connected, the space being at the end of
 * navMessage; for a visitor navLink is empty.
 */
export const notificationsTab = {
  notifications: {
    title: 'Notifications',
    settings: 'Gérer mes notifications',
    days: { today: "Aujourd'hui", yesterday: 'Hier' },
    connected: {
      noNotifMessage: "Vous n'avez aucune notification",
      navMessage: 'Pour recevoir ici les informations sur vos voyages, ',
      navLink: 'connectez-vous',
    },
    notConnected: {
      noNotifMessage: 'Aucune notification pour le moment',
      navMessage: 'Et si vous prépariez votre prochain voyage ?',
      navLink: '',
    },
  },
} as const;
