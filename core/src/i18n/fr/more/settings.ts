/**
 * Names the settings screen and its two entries, notifications and language.
 */
export const settings = {
  title: 'Paramètres',
  notification: 'Notifications',
  language: 'Langue',
} as const;
