import type { journeySearch as french } from '#core/i18n/fr/search/journeySearch';
import type { Translated } from '#core/i18n/translated';

export const journeySearch: Translated<typeof french> = {
  title: 'Find a train',
  description: 'Tell us where and when, and we will find the best price.',
  numberOfResults: ' %{count} available suggestions',
  emptyStations: 'No station found',
  stationNotServed: 'ZENTA does not call at this station. Try a town nearby.',
  linkNotSearched: 'This link could not start the search. Check your journey, then search.',
  swapButtonAccessibility: 'Swap stations',
  travelersSummaryLabel: 'Travellers',
  travelersSummaryAccessibility: 'Edit travellers',
  travelersLeftText: 'Who?',
  submitButton: 'Search',
  form: {
    deleteInboundDate: 'Remove return date',
    comparePricesText: 'Compare prices on nearby days',
    originField: { label: 'Departure station', placeholder: 'Where are you leaving from?' },
    favoriteOriginField: {
      label: 'Favourite station',
      placeholder: 'Where do you usually leave from?',
    },
    destinationField: { label: 'Arrival station', placeholder: 'Where are you going?' },
    outboundDateField: { label: 'Outbound date', placeholder: 'When are you leaving?' },
    inboundDateField: { label: 'Return date', placeholder: 'When are you coming back?' },
  },
  travelers: {
    addCard: 'Add a card',
    submit: 'Confirm',
    validateBasket: 'Confirm my basket',
    discountCard: { title: 'Military card', description: 'Add your card to get your discount' },
    wheelchairUser: {
      title: 'Traveller with reduced mobility',
      hint: 'Opens a few questions to help us prepare your trip',
      description: {
        A: 'One adult is travelling in a wheelchair',
        C: 'One child is travelling in a wheelchair',
      },
    },
  },
  discountCardsForm: {
    submit: 'Add card',
    cancel: 'Cancel',
    title: 'The 10 digits are on the front of your card.',
    description:
      'Enter your card number to get your discount. You may be asked to show the card on board.',
    header: 'Where do I find the number?',
    number: {
      label: 'Military adult {{order}} - Card number',
      placeholder: 'Military adult {{order}} - Card number',
    },
  },
  militaryDiscountCard: {
    title: 'Military card',
    description: 'Your military card entitles you to a discount on your ticket.',
    example: 'Example: 2061234567',
  },
  vireloCard: {
    new: 'New',
    carbonQuantity: '0 g',
    carbonLabel: ' of CO2 emitted en route',
  },
  accessibility: { zentaTrain: 'ZENTA train' },
  stationLists: {
    searchHistory: 'Recent searches',
    topStations: 'Popular stations',
    allStations: 'All stations',
    searchAnywhere: 'Anywhere',
    discoverZentalandPriceMap: 'Explore the ZENTALAND price map',
    geolocation: {
      aroundMe: 'Around me',
      noStationsAround: 'There is no ZENTA station within 50 km of you',
      noStationsAroundForOrigin:
        'No ZENTA station located less than 50km from you serves the selected departure station: {{station}}',
      permissionError: 'An error has occurred, authorize the geolocation then refresh the page',
    },
    nearbyStations: { title: 'Nearby stations', distance: '{{station}} at {{distance}} km' },
  },
  nextDepartureTripCard: {
    title: 'Your next trip',
    button: 'View my booking',
    disrupted: 'Your journey is disrupted',
    serviceInfo: {
      onTime: 'On time',
      blocked: 'Station not served',
      correspondanceBreak: 'Risk of ruptur of the connection',
      platformNumber: 'Platform {{platform}}',
      stopCount: { one: '{{count}} stop', other: '{{count}} stops' },
      delay: {
        departure: '{{delay}} min of delay at departure',
        arrival: '{{delay}} min of delay at arrival',
        generic: '{{delay}} min of delay',
      },
      correspondanceDelayed: {
        title: 'Correspondance delayed',
        message: 'Show details below',
      },
    },
  },
};
