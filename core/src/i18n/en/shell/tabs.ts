import type { tabs as french } from '../../fr/shell/tabs';
import type { Translated } from '../../translated';

export const tabs: Translated<typeof french> = {
  home: 'Home',
  tickets: 'My tickets',
  more: 'More',
  account: 'My account',
  favourites: 'Favourites',
  trafficInfo: 'Live trains',
};
