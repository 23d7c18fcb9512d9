import type { number as french } from '#core/i18n/fr/number';
import type { Translated } from '#core/i18n/translated';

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
