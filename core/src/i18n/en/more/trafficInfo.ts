import type { trafficInfo as french } from '#core/i18n/fr/more/trafficInfo';
import type { Translated } from '#core/i18n/translated';

export const trafficInfo: Translated<typeof french> = {
  title: 'Live trains',
  metaDescription: 'Live times, platforms and delays for ZENTA trains.',
  metaTitle: 'Live trains - ZENTA',
  nextDayLink: "See tomorrow's trains",
  searchForm: {
    byTrainNumberLabel: 'By train number',
    byStationLabel: 'By station',
    byStationField: 'Station',
    byItineraryLabel: 'By route',
    originField: 'Departure station',
    destinationField: 'Arrival station',
    hourField: 'From what time?',
    trainNumberField: 'Train number',
    buttonTitle: 'Search',
    whenLabel: 'Which day?',
    todayButtonTitle: 'Today',
    tomorrowButtonTitle: 'Tomorrow',
    unknownStationError: 'Oops! No station found',
    noFieldFilled: 'Please provide search criteria.',
    findWorkInformationInOurFAQ: 'See current engineering works',
  },
  searchEngine: {
    searchType: {
      station: 'Station',
      serviceNumber: 'Train number',
      itinerary: 'Route',
    },
  },
  journeyList: {
    moreDetailsToggle: 'Show details',
    hideDetailsToggle: 'Hide details',
    bookMyTicket: 'Book my ticket',
    noResult: 'Oops, no journey match your search...',
    modifyCriteria: 'We invite you to modify your search criteria.',
    stopCount: { one: '{{count}} Stop', other: '{{count}} Stops' },
    trainNumber: 'N°{{trainNumber}}',
    platformNumber: 'Track {{platformNumber}}',
    journeyDetailsTitle: 'Journey details',
  },
  badge: { onTimeWithDisruption: 'On time, disruption en route' },
};
