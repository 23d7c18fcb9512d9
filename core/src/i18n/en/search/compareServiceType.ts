import type { compareServiceType as french } from '#core/i18n/fr/search/compareServiceType';
import type { Translated } from '#core/i18n/translated';

export const compareServiceType: Translated<typeof french> = {
  handlerHeader: 'Compare our trains',
  subtitle: 'Two ways to travel with ZENTA',
  classicSpeedName: 'Classic Train',
  highSpeedName: 'High Speed',
  classicSpeedDescription: 'Take your time and pay less.',
  highSpeedDescription: 'Cross the country in a few hours.',
  itemsDescription: {
    newDestinations: 'New destinations',
    fixedPrice: 'Fixed prices right up to departure',
    fourtyDaysInAdvance: 'On sale 40 days ahead',
    nineMonthsInAdvance: 'On sale up to 9 months ahead',
    fastTravel: 'Faster journeys',
    chooseSeat: 'Your choice of seat',
  },
};
