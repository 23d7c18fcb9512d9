import type { afterSaleModals as french } from '#core/i18n/fr/common/modal/afterSaleModals';
import type { Translated } from '#core/i18n/translated';

export const afterSaleModals: Translated<typeof french> = {
  pendingPayment: {
    title: 'You have a payment to make',
    description: 'Our customer service team has prepared a change to your booking.',
    highlight: 'It will only be confirmed once you have paid.',
    info: 'Check the summary, then pay the balance.',
    goToRecap: 'View summary',
  },
  ticketExchange: {
    free: 'Free',
    freeZentaflex: 'Free with ZENTAFLEX',
    exchangeFees: 'Exchange fee',
    changeInbound: 'Exchange inbound journey',
    changeOutbound: 'Exchange outbound journey',
    description:
      'Which journey would you like to exchange? If the new ticket costs more, the difference is added to the exchange fee.',
    costHead: 'You pay ',
    costHighlight: 'the exchange fee',
    costTail: ', plus any difference in price.',
    hintHead: 'Exchanging both journeys?',
    hintTail: 'Tick both boxes to do it all in one go.',
    title: 'Exchange my ticket',
    exchangeCost: 'Exchange fee:',
    samePrice: 'Same price',
    differentPrice: 'Price difference',
    fullExchangePrice:
      'Prices shown are for the new ticket. You only pay the difference and the exchange fee.',
    flexExchangePrice:
      'With ZENTAFLEX there is no exchange fee. You only pay the difference if the new ticket costs more.',
    attributTitle: 'Exchange conditions',
  },
  changeStations: {
    subtitle:
      'Your route {{origin}} - {{destination}} has been modified: it will not serve {{disruptedStation}}. If you wish to stay on this route, we invite you to consult the other stations served and choose the one that suits you best.',
    confirm: 'Confirm this station',
    title: {
      outbound: 'Outbound: choose another station',
      inbound: 'Inbound: choose another station',
    },
    destination: { label: 'New arrival station', placeholder: 'Choose a station' },
    origin: { label: 'New departure station', placeholder: 'Choose a station' },
  },
  confirmStayOverride: {
    subtitle: [
      'Your train has changed, but it still calls at your stations.',
      'You can keep it at no extra cost.',
      'Confirm to receive your new ticket.',
    ],
    confirm: 'Confirm my journey',
    title: { outbound: 'Keep my outbound journey', inbound: 'Keep my inbound journey' },
  },
  fullTrainErrorModal: {
    title: 'Oops, your train is full',
    subtitle:
      'Unfortunately this train is full. We invite you to make another choice (another date, another station).',
    chooseButton: 'Make another choice',
  },
  fullUmUsTrainErrorModal: {
    title: 'Oops, your train is full',
    subtitle: 'Unfortunately your train is full. You can exchange or cancel your ticket.',
    chooseButton: 'OK',
  },
  refundByVoucher: {
    title: 'Cancel and get a refund',
    subtitle:
      'Choose the journeys to cancel. You will be refunded with a voucher, and the cancellation is final.',
    askForRefund: 'Cancel',
    price: 'Price of the chosen journeys: {{price}}',
    confirm: 'Confirm cancellation',
  },
};
