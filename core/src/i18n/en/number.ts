import type { number as french } from '../fr/number';
import type { Translated } from '../translated';

export const number: Translated<typeof french> = {
  currency: {
    format: {
      delimiter: ' ',
      format: '%u%n',
      precision: 2,
      separator: ',',
      strip_insignificant_zeros: true,
      unit: '€',
    },
  },
};
