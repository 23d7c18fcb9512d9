import { addPassengers } from './addPassengers';
import { booking } from './booking';
import { retrieval } from './retrieval';

export const afterSale = {
  cancel: 'Annuler les modifications',
  options: {
    title: 'Échange - Options',
    modificationTitle: 'Modification - Options',
    documentTitle: {
      exchange: "Options de l'échange - ZENTA",
      modification: 'Modifier mes options - ZENTA',
    },
  },
  packageSelection: {
    title: 'Échange -',
    outboundTravel: 'Offre du trajet aller',
    inboundTravel: 'Offre du trajet retour',
    documentTitle: "Choix de l'offre - ZENTA",
  },
  journeyResults: {
    title: 'Échange -',
    outboundTitle: 'Échange - Trajet aller',
    inboundTitle: 'Échange - Trajet retour',
    modificationTitle: 'Modification - Trajet',
    initialService: 'Votre train actuel',
  },
  confirmation: {
    title: 'Échange - Confirmation',
    modificationTitle: 'Modification - Confirmation',
    assistanceTitle: 'Assistance - Confirmation',
    detailsUnavailable:
      "Le détail de votre voyage n'a pas pu être chargé. Vérifiez votre connexion, puis actualisez.",
    documentTitle: {
      exchange: 'Échange confirmé - ZENTA',
      modification: 'Modification confirmée - ZENTA',
      assistance: 'Assistance confirmée - ZENTA',
    },
  },
  updateContacts: {
    title: 'Échange - Coordonnées',
    modificationTitle: 'Modification - Coordonnées',
    warning:
      'Changer de passager peut entraîner des frais. Vous les verrez dans le panier avant de payer.',
  },
  payment: { title: 'Échange - Paiement', modificationTitle: 'Modification - Paiement' },
  cartSummary: {
    title: 'Échange - Panier',
    modificationTitle: 'Modification - Panier',
    documentTitle: {
      exchange: "Panier de l'échange - ZENTA",
      modification: 'Panier de la modification - ZENTA',
    },
  },
  assistanceSelection: {
    title: 'Assistance en gare',
    whoNeeds: "Qui a besoin d'une assistance ?",
    instructions: "Présentez-vous à l'accueil de la gare au moins 30 minutes avant le départ.",
    acceptTerms: "J'accepte que mes coordonnées soient transmises à Kovanta",
    cancelRequest: 'Annuler ma demande',
    contactInfo: 'Vos coordonnées',
    whyContactInfo: 'Elles nous permettent de vous joindre pour préparer votre accueil.',
  },
  pendingPayment: {
    booking: 'Réservation',
    confirm: 'Payer et confirmer',
    description: "Votre modification ne sera confirmée qu'après votre paiement.",
    headerSubtitle: "Il ne reste qu'à régler",
    headerTitle: 'Paiement en attente',
    documentTitle: {
      exchange: 'Échange à régler - ZENTA',
      modification: 'Modification à régler - ZENTA',
    },
  },
  vouchers: {
    title: "Vos bons d'achat",
    subtitle: 'Saisissez leur code dans le panier de votre prochaine réservation.',
    recredited: 'Remboursé',
    used: 'Utilisé',
    expired: 'Expiré',
    available: 'Disponible',
    until: 'Expire le {{date}}',
    disabled: 'Désactivé',
    pending: 'En cours de traitement',
    recreditButton: 'Me faire rembourser',
    code: 'Code',
    goBack: 'Revenir à ma réservation',
    amountContent: 'Crédit Initial : %{amount}€',
    noVoucher: {
      label: "Aucun bon d'achat",
      description: "Aucun bon d'achat n'est lié à cette réservation.",
    },
    voucherNumber: { desktop: "Numéro du bon d'achat ", mobile: 'Bon n° ' },
  },
  seatMap: {
    documentTitle: {
      exchange: "Places de l'échange - ZENTA",
      modification: 'Changer de place - ZENTA',
    },
  },
  upgradePackage: {
    outbound: "Passer à ZENTA PLUS à l'aller",
    inbound: 'Passer à ZENTA PLUS au retour',
    fullTrain: 'ZENTA PLUS est complet dans ce train',
    documentTitle: {
      outboundTitle: "ZENTA PLUS à l'aller - ZENTA",
      inboundTitle: 'ZENTA PLUS au retour - ZENTA',
    },
  },
  unavailableTicket: {
    title: 'Place indisponible',
    sectionTitle: "Cette place n'est plus disponible",
    description: [
      "La proposition a expiré, ou un autre voyageur l'a acceptée avant vous.",
      "Vous restez en liste d'attente : nous vous écrirons si une autre place se libère.",
    ],
    backToHome: "Retour à l'accueil",
  },
  booking,
  addPassengers,
  ...retrieval,
} as const;
