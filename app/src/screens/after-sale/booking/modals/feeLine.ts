import type { useIntl } from '#app/intl';

export type ExchangeTerms = {
  fee: number | null;
  hasFlex: boolean;
  rebookOverrides?: readonly { messageModal?: string | null }[] | null;
};

type Intl = Pick<ReturnType<typeof useIntl>, 't' | 'l'>;

/** What the exchange of one journey costs, in words. */
export function feeLine({ fee, hasFlex, rebookOverrides }: ExchangeTerms, { t, l }: Intl) {
  const { exchangeCost, free, freeZentaflex } = t('common.modal.ticketExchange');
  const [override] = rebookOverrides ?? [];
  const isGoodNews = !!override || fee === 0;

  if (override?.messageModal) return { label: '', message: override.messageModal, isGoodNews };
  if (fee === null) return { label: '', message: '', isGoodNews };

  const freeText = hasFlex ? freeZentaflex : free;
  return { label: exchangeCost, message: fee === 0 ? freeText : l('currency', fee), isGoodNews };
}
