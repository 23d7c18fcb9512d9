export const sellerModals = {
  sellerRegistration: {
    title: "Votre place n'a pas été mise en vente",
    content: [
      "Nous n'avons pas pu enregistrer votre demande. Réessayez un peu plus tard.",
      'Votre billet reste valable.',
    ],
    understood: "J'ai compris",
  },
  sellerConfirmation: {
    title: 'Votre demande de revente est enregistrée',
    content: [
      "Si votre place est revendue, vous recevrez votre bon d'achat par e-mail.",
      "D'ici là, votre billet reste valable et vous pouvez annuler la revente.",
    ],
    back: 'Revenir à ma réservation',
  },
  sellerRegistrationForm: {
    content:
      "Si votre place est rachetée, vous recevrez automatiquement une compensation en bon d'achat équivalent à {{percentage}}% du prix de votre billet, options incluses.",
    continue: 'Mettre en vente',
    subtitle1:
      'Si votre train est complet, votre place sera proposée à la vente. Si elle est revendue, vous bénéficierez d’un bon d’achat de {{percentage}}% du prix de votre billet, valable 12 mois.',
    subtitle2: "Tant que votre place n'est pas revendue, votre billet reste valable.",
    freeOutboundPlace: "Revendre ma place à l'aller",
    freeInboundPlace: 'Revendre ma place au retour',
    status: ['Trajet passé', 'Trajet annulé', 'En vente'],
    confirm: 'Confirmer',
    cancelResale: 'Annuler la revente',
    title: {
      general: 'Revendre ma place',
      outbound: "Revendre ma place à l'aller",
      inbound: 'Revendre ma place au retour',
      both: "Revendre ma place à l'aller et au retour",
      bothPlural: "Revendre mes places à l'aller et au retour",
    },
    consent: {
      title: 'Avant de confirmer',
      subTitle:
        'La revente concerne tous les passagers du trajet. Une fois les places revendues, leurs billets sont définitivement annulés.',
    },
  },
  sellerRegistrationWaitingList: {
    title: 'Revendre ma place',
    subtitle: [
      'Vous ne partez plus ?',
      "Proposez votre place aux voyageurs en liste d'attente.",
      "Si elle est revendue, vous recevez un bon d'achat.",
    ],
    status: ['Trajet passé', 'Trajet annulé', 'En vente'],
    confirm: 'Mettre en vente',
    cancelResale: 'Annuler la revente',
    freeOutboundPlace: { text: "Revendre ma place à l'aller" },
    freeInboundPlace: { text: 'Revendre ma place au retour' },
  },
  sellerCancelRegistration: {
    title: 'Annuler la revente ?',
    description: [
      'Votre place ne sera plus proposée aux autres voyageurs.',
      'Vous gardez votre billet et voyagez comme prévu.',
    ],
    continue: 'Oui, garder ma place',
    stayInLine: 'Non, la laisser en vente',
  },
  sellerConfirmCancelRegistration: {
    title: 'La revente est annulée',
    description: 'Vous gardez votre place. Bon voyage !',
    back: 'Revenir à ma réservation',
  },
  confirmSellerExchange: {
    title: 'Votre place est en vente',
    descriptions: [
      'Si vous échangez votre billet, la revente sera annulée.',
      'Vous pourrez remettre votre nouvelle place en vente ensuite.',
    ],
  },
} as const;
