import type { buyerModals as french } from '#core/i18n/fr/common/modal/buyerModals';
import type { Translated } from '#core/i18n/translated';

export const buyerModals: Translated<typeof french> = {
  vedereviro: {
    buyerWaitingListSignup: {
      title: 'Join the waiting list',
      description: [
        'This train is full, but other travellers may still put their seats up for resale.',
        'Join for free and we will email you as soon as there is a seat for you.',
      ],
      errorMsg: 'You are already on the waiting list',
      consent: {
        acknowledgement: 'I agree to receive waiting list emails and I have read the ',
        conditions: 'conditions of sale',
      },
    },
    buyerRefusalRepurchaseTicket: {
      title: 'Turn down this seat?',
      description: 'It will be offered to another traveller straight away.',
      button: { ok: 'Yes, turn it down', close: 'No, back to the offer' },
    },
    refusalConfirmation: {
      header: 'Offer turned down',
      title: 'No problem',
      description: 'This seat will go to another traveller. See you on board soon!',
      button: {
        backToResults: 'Back to results',
        backToHome: 'Back to home',
        newSearch: 'New search',
      },
    },
    directResaleNoLongerAvailable: {
      title: 'This seat has just gone',
      descriptionParts: [
        'Another traveller booked it just before you.',
        'Join the waiting list and we will let you know if another comes up.',
      ],
      confirmationButton: 'Join the waiting list',
      cancelButton: 'See other trains',
    },
  },
  buyerRegistration: {
    title: "We couldn't add you to the list",
    content: [
      'A technical problem stopped us from adding you to the waiting list. Please try again in a moment.',
    ],
    retry: 'Try again',
    cancel: 'Cancel',
  },
  buyerConfirmation: {
    title: 'You are {{rank}}{{ordinal}} on the waiting list',
    content: [
      'We will email you as soon as there is a seat for you.',
      'Keep an eye on your inbox: you will not have long to book.',
    ],
    retry: 'New search',
    continue: 'See other trains',
  },
  buyerPaymentError: {
    content: 'We are unable to give you a place on the train. ',
    link: 'Contact customer service.',
  },
};
