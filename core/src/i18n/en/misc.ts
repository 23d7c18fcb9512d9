import type { misc as french } from '../fr/misc';
import type { Translated } from '../translated';

export const misc: Translated<typeof french> = {
  loading: 'Loading',
  free: 'Free',
  included: 'Included',
  and: 'and',
  cancel: 'Cancel',
  freeZentaflex: 'Free with ZENTAFLEX',
};
