import type { paymentModals as french } from '#core/i18n/fr/common/modal/paymentModals';
import type { Translated } from '#core/i18n/translated';

export const paymentModals: Translated<typeof french> = {
  paymentNetworkError: {
    title: 'Connection lost',
    descriptions: [
      'The connection has been interrupted.',
      "To find out if your reservation has been confirmed, connect to your mailbox: if a confirmation email is waiting for you, it's in the box!",
      "If you haven't received anything within 15 minutes, make a new reservation.",
    ],
    changeDescriptions: [
      'The connection has been interrupted.',
      'Open your booking in "My tickets": it shows whether your change was saved.',
    ],
  },
  paymentInitError: {
    title: 'There has been an error...',
    description: 'We encountered a problem while paying. Check your internet connection.',
    closeButton: 'Close',
  },
  paymentFetchCardBrandsError: {
    title: 'There has been an error...',
    description: 'We could not find out the brand of your bank card. Please try again later.',
    closeButton: 'Close',
  },
  changeExpired: {
    title: 'Your change has expired',
    description:
      'It was not confirmed in time, or has been ended on another device. You have not been charged.',
    amount: 'Amount to pay: {{price}}',
  },
  cartChanged: {
    title: 'Your booking has changed',
    description:
      'It has been changed meanwhile, perhaps on another device. You have not been charged. Please check your basket before you go on.',
  },
  seatsGone: {
    title: 'Your seats are gone',
    description: 'They are no longer held for you. You have not been charged.',
  },
  paymentFailed: {
    title: 'Your payment failed',
    description:
      'To complete your order, please check your banking information or use another payment method. If the problem persists, please contact your bank.',
  },
};
