import type { modal as french } from '#core/i18n/fr/common/modal';
import type { Translated } from '#core/i18n/translated';
import { accountModals } from './accountModals';
import { afterSaleModals } from './afterSaleModals';
import { assistanceModals } from './assistanceModals';
import { buyerModals } from './buyerModals';
import { offerModals } from './offerModals';
import { paymentModals } from './paymentModals';
import { sellerModals } from './sellerModals';

export const modal: Translated<typeof french> = {
  legalMentions: {
    title: 'Legal notice',
    description1:
      'ZENTA uses your payment details to take payment for your order and to prevent fraud. To see, correct or erase them, write to ',
    description2: '. To find out more, read our ',
    link: 'privacy policy',
  },
  networkError: {
    title: 'There has been an error...',
    message:
      'Check the data you entered and your Internet connection. If the error persists, try reloading the page.',
  },
  cancelSale: {
    title: 'Are you sure you want to leave?',
    message: 'The choices you have just made will not be saved.',
    primaryButton: 'Yes, leave',
    secondaryButton: 'No, stay',
  },
  shareBooking: {
    title: 'Share my trip',
    label: 'Copy link',
    or: 'or',
    shareViaEmail: 'Send by email',
  },
  legalNotice: {
    close: 'Close',
    confidentialityChart: 'privacy policy',
    notice:
      'ZENTA uses your details to manage your booking and keep you informed about your trip. To learn about your rights, read our ',
    title: 'Legal notice',
  },
  sellerUnsubscribeWaitingList: {
    title: 'Your seat is no longer up for resale',
    description: 'Your ticket is still valid, so you can travel as planned.',
  },
  ...accountModals,
  ...afterSaleModals,
  ...assistanceModals,
  ...offerModals,
  ...paymentModals,
  ...buyerModals,
  ...sellerModals,
};
