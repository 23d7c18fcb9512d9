import type { comparePrices as french } from '#core/i18n/fr/search/comparePrices';
import type { Translated } from '#core/i18n/translated';

export const comparePrices: Translated<typeof french> = {
  documentTitle: 'Compare prices - ZENTA',
  headingTitle: 'Flexible on dates?',
  headingSubTitle: 'Find the cheapest return trip',
  title: 'Compare prices',
  explanatorySentence: 'Each cell shows the best price for the return trip, for all travellers.',
  shiftFailed: 'The prices for these days could not be loaded. Please try again.',
  accessibility: {
    dates: 'Leaving on {{outbound}}, returning on {{inbound}}',
    promo: 'Special offer',
    earlier: { outbound: 'Leave one day earlier', inbound: 'Return one day earlier' },
    later: { outbound: 'Leave one day later', inbound: 'Return one day later' },
  },
  continue: 'Continue',
};
