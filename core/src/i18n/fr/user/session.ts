/**
 * Supplies the French texts for signing in, creating an account and ending a session.
 * mailConnectExist ends with a space because mailConnectExistLink follows it. tokenError names the
 * e-mail and password together, so it does not tell which one was wrong. failedModal.content
 * speaks of account creation only; tryAgain is the general wording for other requests. Idle
 * sessions use two groups in turn: inactiveModal warns while the user can still stay, and
 * disconnectedModal explains once the session is closed. confirmDisconnectModal is for a logout
 * the user asked for. Line breaks inside titles are part of the layout.
 */
export const session = {
  varnConnect: {
    check: 'Continuer',
    mailNotFound: "Cette adresse email n'existe pas, veuillez créer un compte",
    mailZentaExist: 'Cette adresse email existe déjà. Veuillez vous connecter à votre compte ZENTA',
    mailConnectExist: 'Cette adresse email est déjà associée à un compte Ravlid VARN. ',
    mailConnectExistLink: 'Veuillez vous connecter',
    loginLink: 'Me connecter avec Ravlid VARN',
    unavailable:
      'Suite à un problème technique, la connexion à votre compte est temporairement indisponible. L\'achat de billet reste disponible sans compte client, ainsi que l\'accès à vos réservations via la rubrique "mes réservations / mes billets".',
  },
  login: {
    cta: 'Me connecter',
    forgotPassword: 'Mot de passe oublié ?',
    rememberMe: 'Se souvenir de moi',
    tokenError: 'Oups! La combinaison email / mot de passe est incorrecte.',
    documentTitle: 'Connexion - ZENTA',
    email: { label: 'Adresse e-mail', placeholder: 'camille@zenta.example' },
    password: { label: 'Mot de passe', placeholder: 'Votre mot de passe' },
  },
  features: {
    heading: 'Avec un compte, tout va plus vite',
    benefits: "Pas encore de compte ? C'est gratuit, et vous réserverez plus vite.",
    hasAccount: 'Vous avez déjà un compte ?',
    registerLink: 'Créer mon compte',
    continueReservation: 'Continuer sans compte',
    items: {
      customSpace: {
        title: 'Vos favoris sous la main',
        description: 'Enregistrez votre gare, vos trajets et vos proches.',
      },
      easyPayment: {
        title: 'Un paiement plus rapide',
        description: 'Enregistrez votre carte en toute sécurité.',
      },
      oneClick: {
        title: 'Tous vos billets au même endroit',
        description: 'Retrouvez et modifiez vos réservations en quelques gestes.',
      },
      varnConnect: {
        title: 'Un seul compte pour tout le groupe VARN',
        description: 'Avec Ravlid VARN, un seul mot de passe à retenir.',
      },
    },
  },
  confirmDisconnectModal: {
    title: 'Voulez-vous vous déconnecter ?',
    disconnect: 'Me déconnecter',
    cancel: 'Rester connecté',
  },
  congratulationModal: {
    title: 'Bienvenue à bord !',
    content: 'Votre compte est prêt. Complétez vos informations pour réserver encore plus vite.',
  },
  failedModal: {
    title: 'Oups !\nUn problème est survenu…',
    content:
      'Il y a eu un problème lors de la création de votre compte. Nous vous conseillons de rééssayer dans quelques minutes.',
    tryAgain:
      "Votre demande n'a pas abouti. Nous vous conseillons de réessayer dans quelques minutes.",
  },
  inactiveModal: {
    title: 'Vous êtes toujours là ?',
    content: 'Par sécurité, nous allons vous déconnecter dans quelques minutes.',
    alwaysRememberMe: 'Se souvenir de moi',
    stayLogged: 'Rester connecté',
    disconnect: 'Me déconnecter',
  },
  disconnectedModal: {
    title: 'Votre session a expiré',
    content: "Par sécurité, nous avons fermé votre session après un moment d'inactivité.",
    reconnect: 'Me reconnecter',
    goHome: "Retour à l'accueil",
  },
} as const;
