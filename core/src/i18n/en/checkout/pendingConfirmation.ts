import type { pendingConfirmation as french } from '#core/i18n/fr/checkout/pendingConfirmation';
import type { Translated } from '#core/i18n/translated';

export const pendingConfirmation: Translated<typeof french> = {
  mobileTitle: 'Your payment is being processed',
  subtitle: 'We are waiting to hear from your bank. There is no need to pay again.',
  bookingNumber: 'Your booking number',
  orderDetails: 'We will email your confirmation as soon as the payment goes through.',
  documentTitle: 'Payment in progress - ZENTA',
};
