import { URLS } from '#core/constants/links';
import type { offerModals as french } from '#core/i18n/fr/common/modal/offerModals';
import type { Translated } from '#core/i18n/translated';
import { settings } from '#core/settings';

export const offerModals: Translated<typeof french> = {
  optionInformations: {
    upgrade: {
      title: 'Upgrade to ZENTA PLUS',
      content:
        '<div><p>For €12 per adult, per train, ZENTA PLUS includes:</p>' +
        '<ul style="list-style-type: disc">' +
        '<li>one piece of hand luggage</li>' +
        '<li>one piece of cabin luggage</li>' +
        '<li>one piece of extra luggage</li>' +
        '<li>your choice of seat</li>' +
        '<li>Wi-Fi on board</li>' +
        '<li>entertainment on board</li></ul></div>',
    },
    luggage: {
      title: 'Extra luggage',
      content:
        '<div><p>Your ticket includes one piece of hand luggage and one of cabin luggage. Add this option for another bag, or a larger one.</p>' +
        `<p><a href="${URLS.FAQ_LINK}?question=${settings.FAQ_LUGGAGE}" target="_blank">See the size limits</a></p></div>`,
    },
    bike: {
      title: 'Bike in a bag',
      content:
        '<div><p>Take the wheels off and pack your bike in a bag: it will travel in the luggage area of your coach.</p>' +
        `<p><a href="${URLS.LINK_NECESSARY_INFOS}" target="_blank">All about travelling with a bike</a></p></div>`,
    },
    bikeHook: {
      title: 'Bike on a hook',
      content:
        '<div><p>On our classic trains a hook is reserved for your bike, so there is no need to take it apart.</p>' +
        '<p>Spaces are limited. Tandems, cargo bikes and trailers are not allowed.</p></div>',
    },
  },
  suggestAddLuggage: {
    title: 'Bringing another bag?',
    noThanks: 'No thanks',
    addLuggage: 'Add luggage',
  },
  comparePackage: {
    title: 'Compare fares',
    new: 'New',
    with: 'With',
    list: [
      {
        description: ['Hand luggage', 'Handbag or backpack'],
        basique: 'included',
        plus: 'included',
      },
      {
        description: ['Cabin luggage', 'Small bag under your seat'],
        basique: 'included',
        plus: 'included',
      },
      {
        description: ['Extra luggage'],
        basique: 'Optional',
        plus: 'included',
      },
      {
        description: ['Seat choice'],
        basique: 'From €3',
        plus: 'included',
      },
      {
        description: ['Wi-Fi on board'],
        basique: 'non included',
        plus: 'included',
      },
      {
        description: ['Entertainment on board'],
        basique: 'non included',
        plus: 'included',
      },
    ],
    zentaBasicDescription: {
      packageName: ' ZENTA BASIQUE ',
      description: 'you travel at the lowest price and add only what you need.',
    },
    zentaPlusDescription: {
      packageName: ' ZENTA PLUS ',
      description: 'you choose your seat, bring an extra bag and get Wi-Fi.',
    },
  },
  exchangeConditions: { title: 'Exchange conditions' },
  prohibitedBike: {
    title: 'Travelling with a bike',
    description1: {
      title: 'Bike on a hook',
      titleForLC: 'Bike on a hook (classic trains)',
      content: [
        'Reserve a hook and there is no need to take your bike apart.',
        'Spaces are limited, so add this option when you book.',
      ],
    },
    description2: {
      title: 'Bike in a bag',
      titleForLC: 'Bike in a bag (classic trains)',
      content: [
        'Take the wheels off and pack your bike in a bag before boarding.',
        'Add the bike option to your ticket.',
      ],
    },
    description3: {
      title: 'Not allowed on board',
      content: 'Tandems, tricycles, cargo bikes and trailers.',
    },
    description4: { content: 'To find out more, see ', link: 'our help page' },
  },
  seatMap: {
    new: 'New',
    title: 'Choose your seat',
    bookingWithBenchDescription:
      'Part of your trip is on a side bench, which we allocate for you. You can choose your seat for the rest.',
    choose: 'Choose my seat',
    doNotChoose: 'Continue without choosing',
  },
  aisleSeatInfo: {
    title: 'The side bench',
    description: [
      'When the train is nearly full, we open up a few more places.',
      'These are benches in the corridor.',
      'They are less comfortable than a seat.',
    ],
    question: "What's the difference?",
    answerTitle: 'On a side bench:',
    answers: [
      'there is no table or power socket',
      'you cannot choose where you sit',
      'ZENTA PLUS is not available',
    ],
    close: 'Got it',
  },
  seatMapNearlyFull: {
    title: 'This train is nearly full',
    content: {
      withoutAddedChildren:
        "There are too few seats left to offer you a choice. Don't worry, yours are reserved.",
      withAddedChildren:
        'There are too few seats left to offer you a choice. We will seat your child as close to you as we can.',
    },
  },
  salesOpeningNotification: {
    zentaSlow: {
      title: 'This classic train goes on sale soon',
      description: [
        'Tickets for our classic trains go on sale a few weeks before departure.',
        'Leave your email address and we will let you know as soon as booking opens.',
      ],
    },
    highSpeed: {
      title: 'This high-speed train goes on sale soon',
      description: [
        'The best prices go as soon as booking opens.',
        'Leave your email address and we will let you know on the day.',
      ],
    },
  },
};
