import { URLS } from '#core/constants/links';
import type { assistanceModals as french } from '#core/i18n/fr/common/modal/assistanceModals';
import type { Translated } from '#core/i18n/translated';

export const assistanceModals: Translated<typeof french> = {
  wheelchairUser: {
    title: 'Traveller with reduced mobility',
    descriptionHead: 'For station assistance, contact ',
    assistantLink: 'the Kovanta service',
    descriptionTail: ' as soon as your booking is confirmed.',
    typeOfTraveler: 'Type of traveller',
    childWarn: 'A child in a wheelchair must travel with an adult.',
    cardLabel: 'The traveller has a disability card stating that they need to be accompanied',
    ourDedicatedPage: 'our help page',
    confirm: 'Confirm',
    typeDropdown: {
      label: 'Do you need a wheelchair space?',
      placeholder: 'Choose an answer',
      withWheelchair: 'Yes, to travel in a wheelchair',
      withoutWheelchair: 'No, a seat is fine',
    },
    adultDropdown: {
      label: 'Who is travelling in a wheelchair?',
      placeholder: 'Choose a traveller',
      A: 'An adult',
      C: 'A child',
    },
    paragraph1: {
      title: 'Kovanta',
      description: 'This free service meets you at the station and helps you on and off the train.',
      label1: 'Book Kovanta assistance',
      label2: 'You can also call Kovanta on the number shown on its website.',
    },
    paragraph2: {
      title: 'On the day',
      description: 'Go to the station help desk at least 30 minutes before departure.',
    },
    paragraph3: { title: 'Any questions? Our customer service team can help.' },
    confirmed: {
      hasWheelchair:
        '<div><h2>Travelling in a wheelchair</h2>' +
        `<p>You travel in your wheelchair, with an accompanying person if you wish. More of you travelling? <a href="${URLS.WHEELCHAIR_FAQ3}" target="_blank">See how to book</a> or <a href="${URLS.CONTACT}" target="_blank">write to us</a>.</p>` +
        '<h2>Station assistance</h2>' +
        `<p>As soon as you have your ticket, book free assistance with <a href="${URLS.KOVANTA}" target="_blank">Kovanta</a>.</p></div>`,
      hasNotWheelchair: {
        hasDisabilityCard:
          '<div><h2>Travelling with someone</h2>' +
          `<p>To book a seat for the person accompanying you, <a href="${URLS.CONTACT}" target="_blank">contact our customer service team</a>.</p>` +
          '<h2>Station assistance</h2>' +
          `<p>As soon as you have your ticket, book free assistance with <a href="${URLS.KOVANTA}" target="_blank">Kovanta</a>.</p></div>`,
        hasNotDisabilityCard:
          '<div><h2>Book as usual</h2>' +
          '<p>There is nothing to add to your search.</p>' +
          '<h2>Station assistance</h2>' +
          `<p>As soon as you have your ticket, book free assistance with <a href="${URLS.KOVANTA}" target="_blank">Kovanta</a>.</p></div>`,
      },
    },
  },
  needAssistanceInStation: {
    title: 'Need help at the station?',
    descriptionHead1: 'The ',
    descriptionHead2: 'Kovanta',
    descriptionHead3: ' service helps you free of charge:',
    bullets: [
      'from the station help desk to your seat',
      'when you change trains',
      'from your seat to the station exit',
    ],
  },
  askAssistance: {
    close: 'Close',
    title: 'Request assistance',
    description1: 'Station assistance',
    description2: 'If you are disabled or have reduced mobility, book free assistance with ',
    description3: 'Kovanta',
    description4: 'Anything else?',
    description5: 'You can reach our customer service team through the',
    description6: 'contact form',
  },
};
