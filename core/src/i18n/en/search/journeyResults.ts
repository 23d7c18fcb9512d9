import type { journeyResults as french } from '#core/i18n/fr/search/journeyResults';
import type { Translated } from '#core/i18n/translated';

export const journeyResults: Translated<typeof french> = {
  description: 'Choose your train',
  travelersSummary: 'Fares for',
  remainingSeats: 'Last seats at this price',
  updateSearchAccessibility: 'Change search',
  duration: 'Duration',
  classicSpeedName: 'Classical Train',
  highSpeedName: 'High Speed',
  connection: { one: '1 connection', other: '{{connections}} connections' },
  detailsTitle: 'Journey details',
  destinationTo: 'to',
  showDetails: 'Show details',
  hideDetails: 'Hide details',
  contactLink: 'Request a call back',
  calendar: {
    byMonth: 'Over the month',
    byWeek: 'Over 5 days',
    earlierDays: 'Earlier days',
    laterDays: 'Later days',
  },
  extendedSearch: {
    title: 'Widen your search',
    toOrigin: { part1: 'Find more trains with ', part2: '.' },
    toOriginAndDestination: {
      part1: 'Find more trains with ',
      part2: ' and ',
      part3: '.',
    },
  },
  waitingList: {
    info: 'A seat may still come up',
    join: 'Join the waiting list',
    slotInfo: 'We will email you if a seat comes up',
    position: 'You are the {{count}}{{ordinal}} on the waiting list',
  },
  resaleDirect: {
    info: 'Another traveller is reselling a seat on this train',
    btn: 'Book this seat',
  },
  salesOpening: {
    alreadyRegistered: 'We will let you know as soon as booking opens',
    button: 'Notify me',
  },
};
