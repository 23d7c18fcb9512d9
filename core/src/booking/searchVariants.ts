// The labels that analytics uses for each type of search and result list.
const SEARCH_WORDS = {
  isComparePrices: 'dates flexible',
  hasMilitaryCard: 'militaire',
  isMobilityDisabled: 'mobilite reduite',
  hasSaleOpeningMessage: 'alerte ODV',
  hasVirelo: 'Virelo',
};

const RESULT_LIST_WORDS = {
  hasConnection: 'connection',
  isVedereviroDirect: 'ResaleDirect',
  isVedereviroStandard: 'ResaleStandard',
  hasVirelo: 'Virelo',
  hasExtendedSearch: '+recherche',
  hasSaleOpeningMessage: 'alerte ODV',
};

const variantOf =
  <Flag extends string>(words: Record<Flag, string>) =>
  (flags: Partial<Record<Flag, boolean>>) =>
    (Object.keys(words) as Flag[])
      .filter(flag => flags[flag])
      .map(flag => words[flag])
      .join(', ');

export const formatTrackingSearchODVariant = variantOf(SEARCH_WORDS);
export const formatTrackingViewItemListVariant = variantOf(RESULT_LIST_WORDS);
