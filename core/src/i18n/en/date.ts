import type { date as french } from '../fr/date';
import type { Translated } from '../translated';

export const date: Translated<typeof french> = {
  formats: {
    tiny: 'DD/MM/YY',
    short: 'DD/MM/YYYY',
    withoutYear: 'MM/DD',
  },
};
