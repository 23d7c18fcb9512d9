import type { actuHome as french } from '../../fr/search/actuHome';
import type { Translated } from '../../translated';

export const actuHome: Translated<typeof french> = {
  resalePromotion: {
    title: 'Change of plan?',
    content: 'If you are no longer travelling, resell your seat with Vedereviro and get a voucher.',
    linkLabel: 'View my booking',
  },
};
