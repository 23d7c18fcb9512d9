import type { events as french } from '#core/i18n/fr/checkout/events';
import type { Translated } from '#core/i18n/translated';

export const events: Translated<typeof french> = {
  covid: {
    contact:
      'For public health reasons, we need to be able to reach every passenger. Please check their contact details.',
  },
  voucher: {
    military: 'Promo codes are not compatible with your special discount.',
    multiple:
      'You can use only one promo code per booking. This promo code is compatible with vouchers.',
  },
};
