import type { APITypes, i18nTypes } from '@zenta/core';

export type NextDeparture = { label: string; date: APITypes.Day };

const BY_PHONE_ONLY = ['KELM_UFR_VC', 'GV_UFR_ACC'];
const OUT_OF_SALES = ['OUT_OF_SALES', 'OUT_OF_SALES_AR'];

const PICTURES = {
  byPhone: { name: 'illuErreur', width: 62, height: 100 },
  outOfSales: { name: 'illuTierOp', width: 160, height: 100 },
  noTrain: { name: 'illuErreur', width: 74, height: 120 },
} as const;

export type EmptyResults = {
  picture: (typeof PICTURES)[keyof typeof PICTURES];
  title?: string;
  html?: string;
  nextDeparture?: NextDeparture | null;
  canBookOutboundOnly?: boolean;
  modifyButton?: 'filled' | 'outlined';
};

/** What the back end wants shown in place of the journeys, if anything. Its first block decides. */
export function emptyResultsOf(
  [block]: readonly APITypes.CmsBlock[] = [],
  nextDeparture?: NextDeparture | null,
): EmptyResults | undefined {
  const { name = '', title, content: html } = block ?? {};
  if (BY_PHONE_ONLY.includes(name)) return { picture: PICTURES.byPhone, title, html };

  const isOutOfSales = OUT_OF_SALES.includes(name);
  if (!isOutOfSales && name !== 'NO_RESULTS' && !nextDeparture) return undefined;

  const canBookOutboundOnly = name === 'OUT_OF_SALES_AR';
  const look = nextDeparture || canBookOutboundOnly ? 'outlined' : 'filled';
  return {
    picture: isOutOfSales ? PICTURES.outOfSales : PICTURES.noTrain,
    html,
    nextDeparture,
    canBookOutboundOnly,
    modifyButton: name === 'OUT_OF_SALES' ? undefined : look,
  };
}

/** For a list without journeys that the back end does not explain. */
export const unexplained = (t: i18nTypes.Translate): EmptyResults => ({
  picture: PICTURES.noTrain,
  title: t('noResult.title'),
  html: t('noResult.content'),
  modifyButton: 'filled',
});

/** Its first button asks for the same day again. */
export const failedSearch = (
  t: i18nTypes.Translate,
  html: string,
  date?: APITypes.Day,
): EmptyResults => ({
  picture: PICTURES.noTrain,
  title: t('common.modal.networkError.title'),
  html,
  nextDeparture: date ? { label: t('common.cta.refresh'), date } : undefined,
  modifyButton: date ? 'outlined' : 'filled',
});
