import type { i18nTypes } from '@zenta/core';

type Kind = keyof i18nTypes.Texts['common']['travelers'];

/** "Fares for 2 adults, 1 child and 1 pet", in the order of `counts`. */
export function passengerSummary(
  { t }: { t: i18nTypes.Translate },
  counts?: Partial<Record<Kind, number>>,
  keepCase = false,
) {
  if (!counts) return '';

  const isKind = (key: string): key is Kind => Object.hasOwn(t('common.travelers'), key);
  const parts = Object.entries(counts).flatMap(([kind, count]) =>
    isKind(kind) && count > 0 ? [`${count} ${t(`common.travelers.${kind}`, { count })}`] : [],
  );
  const last = parts.pop() ?? '';
  const list = parts.length > 0 ? `${parts.join(', ')} ${t('misc.and')} ${last}` : last;

  return `${t('journeyResults.travelersSummary')} ${keepCase ? list : list.toLowerCase()}`;
}
