import { accountModals } from './accountModals';
import { afterSaleModals } from './afterSaleModals';
import { assistanceModals } from './assistanceModals';
import { buyerModals } from './buyerModals';
import { offerModals } from './offerModals';
import { paymentModals } from './paymentModals';
import { sellerModals } from './sellerModals';

export const modal = {
  legalMentions: {
    title: 'Mentions légales',
    description1:
      'ZENTA utilise vos données de paiement pour régler votre commande et lutter contre la fraude. Pour y accéder, les rectifier ou les faire effacer, écrivez à ',
    description2: '. Pour en savoir plus, consultez notre ',
    link: 'charte de confidentialité',
  },
  networkError: {
    title: 'Une erreur est survenue...',
    message:
      'Verifiez les informations saisies et votre connexion à internet. Si le problème persiste, rechargez la page.',
  },
  cancelSale: {
    title: 'Voulez-vous vraiment quitter ?',
    message: 'Les choix que vous venez de faire ne seront pas conservés.',
    primaryButton: 'Oui, quitter',
    secondaryButton: 'Non, rester',
  },
  shareBooking: {
    title: 'Partager mon voyage',
    label: 'Copier le lien',
    or: 'ou',
    shareViaEmail: 'Envoyer par e-mail',
  },
  legalNotice: {
    close: 'Fermer',
    confidentialityChart: 'charte de confidentialité',
    notice:
      'ZENTA utilise vos données pour gérer votre réservation et vous informer sur votre voyage. Pour connaître vos droits, consultez notre ',
    title: 'Mentions légales',
  },
  sellerUnsubscribeWaitingList: {
    title: "Votre place n'est plus en vente",
    description: 'Votre billet reste valable : vous voyagez comme prévu.',
  },
  ...accountModals,
  ...afterSaleModals,
  ...assistanceModals,
  ...offerModals,
  ...paymentModals,
  ...buyerModals,
  ...sellerModals,
} as const;
