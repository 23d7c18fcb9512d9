/**
 * Holds short French words shared across screens, mostly labels for prices and waiting.
 */
export const misc = {
  loading: 'Chargement',
  free: 'Gratuit',
  included: 'Inclus',
  and: 'et',
  cancel: 'Annuler',
  freeZentaflex: 'Gratuit avec ZENTAFLEX',
} as const;
