import type { actuHome as french } from '#core/i18n/fr/search/actuHome';
import type { Translated } from '#core/i18n/translated';

export const actuHome: Translated<typeof french> = {
  resalePromotion: {
    title: 'Change of plan?',
    content: 'If you are no longer travelling, resell your seat with Vedereviro and get a voucher.',
    linkLabel: 'View my booking',
  },
};
