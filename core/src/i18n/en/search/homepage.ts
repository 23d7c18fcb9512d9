import type { homepage as french } from '#core/i18n/fr/search/homepage';
import type { Translated } from '#core/i18n/translated';

export const homepage: Translated<typeof french> = {
  title: 'Low-cost train travel',
  subtitle: 'Across France and Spain, at high speed or by classic train',
  trafficInfoLink: 'See live trains',
  journeysQuickAccess: {
    title: 'Your favourite trips',
    label: 'Book in a few taps',
    cta: 'Book',
  },
  offers: {
    description: 'One simple ticket, plus the options you want.',
    link: 'See our fares',
    ourProduct: 'Travelling with ZENTA',
    content: {
      advantages: {
        title: 'The essentials included',
        description: ['A reserved seat', 'Hand luggage and cabin luggage'],
      },
      destinations: {
        title: 'Somewhere for everyone',
        description: ['Big cities', 'Coast and mountains', 'France and Spain'],
      },
      lowCost: {
        title: 'Low fares all year round',
        description: ['A flat fare for children', 'Little Ones travel free'],
      },
      options: {
        title: 'Options to suit you',
        description: ['Your choice of seat', 'Extra luggage', 'No exchange fee with ZENTAFLEX'],
      },
    },
  },
  destinations: {
    description: 'Ideas for your next trip',
    trainTo: 'Trains to',
    cities: {
      barcelona: 'Barcelona',
      madrid: 'Madrid',
      tarragona: 'Tarragona',
      zaragoza: 'Zaragoza',
    },
  },
  store: { description: 'Book, keep your tickets and follow your train with the ZENTA app.' },
  countdownTimer: {
    days: 'days',
    hours: 'hours',
    minutes: 'minutes',
    seconds: 'seconds',
  },
};
