export const accountModals = {
  varnConnect: {
    activateIdentifierTitle: 'Activez votre compte Ravlid VARN',
    description:
      "Un seul compte suffit désormais pour ZENTA et tous les services du groupe VARN. Deux étapes, et c'est fait :",
    step1: 'Confirmez votre adresse e-mail',
    step2: 'Choisissez votre mot de passe',
    info: "Vous retrouverez vos réservations, vos favoris et vos bons d'achat.",
    confirmLabel: 'Activer mon compte',
  },
  varnConnectCguApprovals: {
    title: 'Bienvenue chez ZENTA',
    descriptions: [
      "C'est votre première connexion à ZENTA avec votre compte Ravlid VARN.",
      "Pour continuer, indiquez vos préférences et acceptez nos conditions générales d'utilisation.",
    ],
    submit: 'Accepter et continuer',
  },
  pravoxCompatibleModal: {
    title: 'Votre connexion évolue',
    paragraphs: [
      'Votre compte ZENTA devient un compte Ravlid VARN, valable pour tous les services du groupe.',
      'Connectez-vous avec votre mot de passe ZENTA habituel, nous vous guiderons ensuite.',
      'Vos réservations et vos informations sont conservées.',
    ],
    button: 'Me connecter',
  },
  expiry: {
    maintainUserSession: {
      description: 'Par sécurité, nous allons vous déconnecter dans quelques minutes.',
      disconnect: 'Me déconnecter',
      rememberMe: 'Se souvenir de moi',
      stayConnected: 'Rester connecté',
      title: 'Vous êtes toujours là ?',
    },
    refreshBooking: {
      cancel: 'Libérer mes places',
      description:
        "Nous gardons vos places encore quelques minutes.\nBesoin d'un peu plus de temps ?",
      refresh: 'Garder mes places',
      title: 'Votre réservation va expirer',
    },
    userSessionExpiry: {
      cancel: "Retour à l'accueil",
      description: "Par sécurité, nous avons fermé votre session après un moment d'inactivité.",
      reconnect: 'Me reconnecter',
      title: 'Votre session a expiré',
    },
  },
} as const;
