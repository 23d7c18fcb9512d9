import type { settings as french } from '../../fr/more/settings';
import type { Translated } from '../../translated';

export const settings: Translated<typeof french> = {
  title: 'Settings',
  notification: 'Notifications',
  language: 'Language',
};
