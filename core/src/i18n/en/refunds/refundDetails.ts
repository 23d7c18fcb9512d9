import type { refundDetails as french } from '#core/i18n/fr/refunds/refundDetails';
import type { Translated } from '#core/i18n/translated';

export const refundDetails: Translated<typeof french> = {
  title: 'Your refund',
  subtitle: 'Check the amount before you continue',
  amount: 'Amount refunded',
  documentTitle: 'Refund - ZENTA',
};
