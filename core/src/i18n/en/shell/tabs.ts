import type { tabs as french } from '#core/i18n/fr/shell/tabs';
import type { Translated } from '#core/i18n/translated';

export const tabs: Translated<typeof french> = {
  home: 'Home',
  tickets: 'My tickets',
  more: 'More',
  account: 'My account',
  favourites: 'Favourites',
  trafficInfo: 'Live trains',
};
