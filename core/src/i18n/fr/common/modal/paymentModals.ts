export const paymentModals = {
  paymentNetworkError: {
    title: 'Connexion perdue',
    descriptions: [
      'La connexion a été interrompue.',
      "Pour savoir si votre réservation a été confirmée, connectez vous à votre boite mail : si un mail de confirmation vous y attend, c'est dans la boite !",
      "Si vous n'avez rien reçu sous 15 minutes, effectuez une nouvelle réservation.",
    ],
    changeDescriptions: [
      'La connexion a été interrompue.',
      'Ouvrez votre réservation dans « Mes billets » : elle indique si votre modification a été enregistrée.',
    ],
  },
  paymentInitError: {
    title: 'Une erreur est survenue...',
    description:
      'Nous avons rencontré un problème lors du paiement. Vérifiez votre connexion à internet.',
    closeButton: 'Fermer',
  },
  paymentFetchCardBrandsError: {
    title: 'Une erreur est survenue...',
    description:
      "Nous n'avons pas réussi à récupérer la marque de votre carte bancaire, veuillez réessayer ultérieurement",
    closeButton: 'Fermer',
  },
  changeExpired: {
    title: 'Votre modification a expiré',
    description:
      "Elle n'a pas été validée à temps, ou un autre appareil y a mis fin. Rien n'a été débité.",
    amount: 'Montant à payer : {{price}}',
  },
  cartChanged: {
    title: 'Votre réservation a changé',
    description:
      "Elle a été modifiée entre-temps, peut-être sur un autre appareil. Rien n'a été débité. Vérifiez votre panier avant de continuer.",
  },
  seatsGone: {
    title: 'Vos places ne sont plus disponibles',
    description: "Elles ne sont plus réservées pour vous. Rien n'a été débité.",
  },
  paymentFailed: {
    title: 'Votre paiement a échoué',
    description:
      'Afin de finaliser votre commande, nous vous invitons à vérifier vos informations bancaires ou à utiliser un autre moyen de paiement. Si le problème persiste, veuillez contacter votre banque.',
  },
} as const;
