import type { settings as french } from '#core/i18n/fr/more/settings';
import type { Translated } from '#core/i18n/translated';

export const settings: Translated<typeof french> = {
  title: 'Settings',
  notification: 'Notifications',
  language: 'Language',
};
