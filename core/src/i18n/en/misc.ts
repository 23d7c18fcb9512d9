import type { misc as french } from '#core/i18n/fr/misc';
import type { Translated } from '#core/i18n/translated';

export const misc: Translated<typeof french> = {
  loading: 'Loading',
  free: 'Free',
  included: 'Included',
  and: 'and',
  cancel: 'Cancel',
  freeZentaflex: 'Free with ZENTAFLEX',
};
