import type { payment as french } from '#core/i18n/fr/checkout/payment';
import type { Translated } from '#core/i18n/translated';

export const payment: Translated<typeof french> = {
  title: 'Secure payment',
  mobileTitle: 'Payment',
  paymentMode: 'Payment method',
  chooseMethod: 'How would you like to pay?',
  paypalDescription: 'You will be taken to your online wallet to finish paying.',
  pay: 'Pay',
  payInvoice: 'Pay by invoice',
  payWithPaypal: 'Pay with my online wallet',
  error:
    'Your payment could not be processed.\nCheck your details, credit limit and Internet connection. If the problem persists, contact your bank.',
  webview3DSTitle: 'Bank verification',
  methods: { creditCard: 'Payment card', paypal: 'Online wallet' },
  creditCardForm: {
    cardNumber: { label: 'Card number', placeholder: '0000 0000 0000 0000' },
    expiry: {
      label: 'Expiry date',
      placeholder: 'MM/YY',
      hint: 'eg : {{date}}',
    },
    cryptogram: { label: 'Security code', placeholder: '3 digits' },
    ownerName: { label: 'Cardholder', placeholder: 'Name on the card' },
    cardBrand: { label: 'Card type' },
  },
};
