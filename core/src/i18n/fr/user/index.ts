/*
 * Gathers the French texts of the customer account into one object, from sign-up and profile to
 * deletion. Sign-in, password and payment texts are spread into the top level, so the login button
 * is read as user.login.cta, with no session step in the path. Bookings alone keep their own key,
 * user.bookings. Because the spreads come last and in a fixed order, a key repeated in a later one
 * replaces the earlier group whole, without merging: a new top-level name must be unique across
 * these modules.
 */
import { bookings } from './bookings';
import { passwords } from './passwords';
import { payments } from './payments';
import { session } from './session';

/**
 * Many texts here are pieces of longer sentences, and their edge spaces matter. In
 * accountInfo.terms, acknowledgement, cgu and zentaIdentifier read in that order as one sentence,
 * and andThe joins on the data policy. restrictedUpdate works the same way, its middle piece being
 * the words that point to another page. As in the contact form, approval gives consent while
 * refusal withholds it. In completionRate the last percent sign is plain text: a rate of 60 shows
 * "Profil complété à 60%", so pass the bare number. The menu entry myInformation is quoted by name
 * in the contact form notice, so rename both together.
 */
export const user = {
  documentTitle: 'Mon compte - ZENTA',
  account: {
    welcome: 'Bienvenue dans votre compte',
    newBooking: 'Réserver un voyage',
    hello: { day: 'Bonjour {{name}},', night: 'Bonsoir {{name}},' },
    deleteAccount: { link: 'Supprimer mon compte' },
  },
  menu: {
    myAccount: 'Mon compte',
    myBookings: 'Mes réservations',
    myCreditCards: 'Mes cartes bancaires',
    myFavorites: 'Mes favoris',
    myInformation: 'Mes informations',
    myVouchers: "Mes bons d'achat",
    logout: 'Me déconnecter',
    migrateAccount: 'Passer à Ravlid VARN',
    activateIdentifier: 'Activer mon compte Ravlid VARN',
  },
  accountInfo: {
    documentTitle: 'Créer mon compte - ZENTA',
    metaDescription:
      'Créez votre compte ZENTA pour réserver plus vite et retrouver tous vos billets.',
    cta: 'Créer mon compte',
    migrate: 'Passer à Ravlid VARN',
    heading: 'Faisons connaissance',
    title: 'Création de compte',
    connectedTitle: 'En voiture {{name}}',
    terms: {
      approval: "J'accepte de recevoir par e-mail les offres des partenaires de ZENTA",
      refusal: 'Je ne souhaite pas recevoir les offres de ZENTA par e-mail',
      overFifteen: 'Je certifie avoir plus de 15 ans',
      acknowledgement: "J'ai lu et j'accepte les ",
      cgu: "conditions générales d'utilisation",
      ravlidAccount: ' du compte Ravlid VARN',
      personalData: 'politique de protection des données',
      connectCgu: "conditions générales d'utilisation de Ravlid VARN",
      zentaIdentifier: ' du compte ZENTA',
      andThe: ' et la ',
      connectDcp: 'politique de protection des données de Ravlid VARN',
      cguTitle: "Conditions générales d'utilisation",
      myRavlid: 'Mon compte Ravlid VARN',
    },
    disclaimer: {
      content1: 'En créant mon compte, je reconnais avoir lu, compris et accepté les ',
      link1: 'CGV',
      link2: 'En savoir plus',
      content2: ' sur vos droits, la conservation de vos données et les moyens de nous contacter',
    },
  },
  progress: { status: 'Avancement de votre profil' },
  accountUpdate: {
    myInformation: 'Mes informations',
    birthDate: 'Date de naissance',
    zipCode: 'Code postal',
    email: 'Adresse e-mail',
    phoneNumber: 'Téléphone mobile',
    save: 'Enregistrer',
    updatePassword: 'Changer de mot de passe',
    deleteAccount: 'Demander la suppression de mes données',
    restrictedUpdate: [
      'Certaines informations ne peuvent pas être modifiées ici. Rendez-vous sur ',
      'cette page',
      ' pour les mettre à jour.',
    ],
    info: {
      disruption: "Pour vous prévenir en cas d'imprévu sur votre trajet.",
      marketing: 'Pour vous proposer des offres au départ de votre région.',
    },
  },
  validationModal: {
    title: 'Vos informations sont enregistrées',
    confirmUpdatePassword: 'Votre mot de passe a été modifié',
    close: 'Fermer',
  },
  accountCompletion: {
    completionRate: 'Profil complété à %{completionRate}%',
    contactInformation: 'Compléter mes informations',
    creditCards: 'Ajouter une carte bancaire',
    favoriteDepartureStation: 'Choisir ma gare favorite',
    favouritesTrips: 'Ajouter un trajet favori',
  },
  deleteAccountModal: {
    title: 'Supprimer votre compte ?',
    description:
      'Vos informations, vos favoris et vos cartes seront effacés définitivement. Vos billets restent valables.\nPour en savoir plus :',
    cguZenta: "Conditions d'utilisation ZENTA",
    cguVARN: 'Conditions Ravlid VARN',
    dcp: 'données personnelles',
    and: ' et ',
    confirm: 'Supprimer mon compte',
    cancel: 'Garder mon compte',
    error: {
      message:
        "La suppression de votre compte n'a pas abouti. Veuillez vérifier votre connexion ou compléter le",
      link: 'formulaire en ligne',
    },
  },
  ...session,
  ...passwords,
  bookings,
  ...payments,
} as const;
