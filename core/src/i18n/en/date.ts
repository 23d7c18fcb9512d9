import type { date as french } from '#core/i18n/fr/date';
import type { Translated } from '#core/i18n/translated';

export const date: Translated<typeof french> = {
  formats: {
    tiny: 'DD/MM/YY',
    short: 'DD/MM/YYYY',
    withoutYear: 'MM/DD',
  },
};
