import type { refundFailure as french } from '#core/i18n/fr/refunds/refundFailure';
import type { Translated } from '#core/i18n/translated';

export const refundFailure: Translated<typeof french> = {
  title: 'Your request failed',
  content: ['Please renew your request.'],
};
