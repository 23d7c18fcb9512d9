import type { payments as french } from '#core/i18n/fr/user/payments';
import type { Translated } from '#core/i18n/translated';

export const payments: Translated<typeof french> = {
  creditCards: {
    title: 'My payment cards',
    addTitle: 'Add a card',
    accepted: 'Accepted cards',
    noCreditCard: 'No saved cards',
    addCardTitle: 'New payment card',
    remove: 'Delete',
    modalTitle: 'Delete this card?',
    confirmRemoval: 'Yes, delete it',
    cancelRemoval: 'No, keep it',
    innerDisclaimerContent: 'Your security code is never saved.',
    disclaimerContent1:
      'With your consent, our payment provider stores your card to make your next purchases easier.',
    disclaimerContent2: 'ZENTA cannot see its full number or its security code.',
    disclaimerContent3: 'You can withdraw your consent at any time by deleting the card.',
    name: { label: 'Card nickname', placeholder: 'My personal card' },
    cardNumber: { label: 'Card number', placeholder: '0000 0000 0000 0000' },
    ownerName: { label: 'Cardholder', placeholder: 'Name on the card' },
  },
  vouchers: {
    title: 'Your vouchers',
    noVouchers: 'You have no vouchers',
    info: 'Missing a voucher? Add the booking it belongs to under ',
    myBookings: 'My tickets',
    voucher: 'Voucher',
    code: 'Voucher code',
    discount: 'Promo code',
  },
  payment: {
    title: 'Payment',
    creditCardChoice: 'Your card',
    newCard: 'New card',
    mode: 'Payment method',
    saveCreditCard: 'Save this card for next time',
    rgpd: 'You can delete a saved card from your account at any time.',
    deletedCardsInfo:
      'For your security, cards you saved in the past may have been deleted. You can save one when you pay.',
    cardName: { label: 'Card nickname', placeholder: 'My personal card' },
  },
};
