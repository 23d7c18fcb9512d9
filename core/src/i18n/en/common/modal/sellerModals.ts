import type { sellerModals as french } from '#core/i18n/fr/common/modal/sellerModals';
import type { Translated } from '#core/i18n/translated';

export const sellerModals: Translated<typeof french> = {
  sellerRegistration: {
    title: 'Your seat was not put up for resale',
    content: [
      "We couldn't process your request. Please try again a little later.",
      'Your ticket is still valid.',
    ],
    understood: 'Got it',
  },
  sellerConfirmation: {
    title: 'Resale request received',
    content: [
      'If your seat is resold, we will email you your voucher.',
      'Until then your ticket is still valid and you can cancel the resale.',
    ],
    back: 'Back to my booking',
  },
  sellerRegistrationForm: {
    content:
      'If your seat is redeemed, you will automatically receive compensation in a voucher equivalent to {{percentage}}% of the price of your initial ticket.',
    continue: 'Put up for resale',
    subtitle1:
      'If your train is full, your seat will be offered for sale. If it is resold, you will receive a voucher for {{percentage}}% of the price of your ticket, valid for 12 months.',
    subtitle2: 'Your ticket remains valid until your seat is resold.',
    freeOutboundPlace: 'Resell my outbound seat',
    freeInboundPlace: 'Resell my inbound seat',
    status: ['Past journey', 'Journey cancelled', 'Up for resale'],
    confirm: 'Confirm',
    cancelResale: 'Cancel resale',
    title: {
      general: 'Resell my seat',
      outbound: 'Resell my outbound seat',
      inbound: 'Resell my inbound seat',
      both: 'Resell my seat on both journeys',
      bothPlural: 'Resell my seats on both journeys',
    },
    consent: {
      title: 'Before you confirm',
      subTitle:
        'The resale covers every passenger on the journey. Once the seats are resold, their tickets can no longer be used.',
    },
  },
  sellerRegistrationWaitingList: {
    title: 'Resell my seat',
    subtitle: [
      'No longer travelling?',
      'Offer your seat to travellers on the waiting list.',
      'If it is resold, you get a voucher.',
    ],
    status: ['Past journey', 'Journey cancelled', 'Up for resale'],
    confirm: 'Put up for resale',
    cancelResale: 'Cancel resale',
    freeOutboundPlace: { text: 'Resell my outbound seat' },
    freeInboundPlace: { text: 'Resell my inbound seat' },
  },
  sellerCancelRegistration: {
    title: 'Cancel the resale?',
    description: [
      'Your seat will no longer be offered to other travellers.',
      'You keep your ticket and travel as planned.',
    ],
    continue: 'Yes, keep my seat',
    stayInLine: 'No, leave it on sale',
  },
  sellerConfirmCancelRegistration: {
    title: 'The resale has been cancelled',
    description: 'The seat is still yours. Have a good trip!',
    back: 'Back to my booking',
  },
  confirmSellerExchange: {
    title: 'Your seat is up for resale',
    descriptions: [
      'If you exchange your ticket, the resale will be cancelled.',
      'You can put your new seat up for resale afterwards.',
    ],
  },
};
