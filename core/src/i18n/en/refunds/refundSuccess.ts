import type { refundSuccess as french } from '#core/i18n/fr/refunds/refundSuccess';
import type { Translated } from '#core/i18n/translated';

export const refundSuccess: Translated<typeof french> = {
  title: 'Request received',
  voucher: {
    content: [
      'Your voucher will be refunded within a few days.',
      'It can no longer be used to book.',
    ],
  },
  additionalFees: { content: 'Your expenses will be refunded within a few days.' },
};
