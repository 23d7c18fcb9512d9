export const buyerModals = {
  vedereviro: {
    buyerWaitingListSignup: {
      title: "Inscription en liste d'attente",
      description: [
        'Ce train est complet, mais des voyageurs peuvent encore remettre leur place en vente.',
        "Inscrivez-vous gratuitement : nous vous écrirons dès qu'une place se libère pour vous.",
      ],
      errorMsg: "Vous êtes déjà inscrit en liste d'attente",
      consent: {
        acknowledgement: "J'accepte de recevoir les e-mails de la liste d'attente et j'ai lu les ",
        conditions: 'conditions générales de vente',
      },
    },
    buyerRefusalRepurchaseTicket: {
      title: 'Renoncer à cette place ?',
      description: 'Elle sera aussitôt proposée à un autre voyageur.',
      button: { ok: "Oui, j'y renonce", close: 'Non, revoir la proposition' },
    },
    refusalConfirmation: {
      header: 'Proposition déclinée',
      title: "C'est noté",
      description: "Cette place fera le bonheur d'un autre voyageur. À bientôt à bord !",
      button: {
        backToResults: 'Revenir aux résultats',
        backToHome: "Retour à l'accueil",
        newSearch: 'Nouvelle recherche',
      },
    },
    directResaleNoLongerAvailable: {
      title: 'Cette place vient de partir',
      descriptionParts: [
        "Un autre voyageur l'a réservée juste avant vous.",
        "Inscrivez-vous en liste d'attente : nous vous préviendrons si une autre se libère.",
      ],
      confirmationButton: "M'inscrire en liste d'attente",
      cancelButton: 'Voir les autres trains',
    },
  },
  buyerRegistration: {
    title: "Votre inscription n'a pas abouti",
    content: [
      "Un problème technique nous empêche de vous inscrire en liste d'attente. Réessayez dans un instant.",
    ],
    retry: 'Réessayer',
    cancel: 'Annuler',
  },
  buyerConfirmation: {
    title: 'Vous êtes {{rank}}{{ordinal}} en liste d’attente',
    content: [
      "Nous vous écrirons dès qu'une place se libère pour vous.",
      'Surveillez vos e-mails : vous aurez peu de temps pour réserver.',
    ],
    retry: 'Nouvelle recherche',
    continue: 'Voir les autres trains',
  },
  buyerPaymentError: {
    content: 'Nous ne sommes pas en mesure de vous attribuer une place à bord du train. ',
    link: 'Contactez le service client.',
  },
} as const;
