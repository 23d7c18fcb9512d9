import type { refundDetails as french } from '../../fr/refunds/refundDetails';
import type { Translated } from '../../translated';

export const refundDetails: Translated<typeof french> = {
  title: 'Your refund',
  subtitle: 'Check the amount before you continue',
  amount: 'Amount refunded',
  documentTitle: 'Refund - ZENTA',
};
