/**
 * Labels the main navigation tabs; the texts are short because they share one bar.
 */
export const tabs = {
  home: 'Accueil',
  tickets: 'Mes billets',
  more: 'Plus',
  account: 'Mon compte',
  favourites: 'Favoris',
  trafficInfo: 'Info trafic',
} as const;
