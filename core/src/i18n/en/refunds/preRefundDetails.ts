import type { preRefundDetails as french } from '#core/i18n/fr/refunds/preRefundDetails';
import type { Translated } from '#core/i18n/translated';

export const preRefundDetails: Translated<typeof french> = {
  header: 'Refund',
  title: 'Your refund amount',
  content: 'Continue to a secure page to tell us where to send your refund.',
};
