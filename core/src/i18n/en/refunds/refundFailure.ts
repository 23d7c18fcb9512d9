import type { refundFailure as french } from '../../fr/refunds/refundFailure';
import type { Translated } from '../../translated';

export const refundFailure: Translated<typeof french> = {
  title: 'Your request failed',
  content: ['Please renew your request.'],
};
