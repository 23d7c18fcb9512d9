import type { comparePrices as french } from '../fr/comparePrices';
import type { Translated } from '../translated';

export const comparePrices: Translated<typeof french> = {
  documentTitle: 'Compare prices - ZENTA',
  headingTitle: 'Flexible on dates?',
  headingSubTitle: 'Find the cheapest return trip',
  title: 'Compare prices',
  explanatorySentence: 'Each cell shows the best price for the return trip, for all travellers.',
  continue: 'Continue',
};
