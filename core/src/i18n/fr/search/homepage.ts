/**
 * Supplies the French texts of the landing page: the pitch, favourite trips, offers, destinations,
 * the app and a countdown. Under offers.content each block pairs a title with a list of separate
 * points, two or three long, so a reader should go through the list and not count on a fixed
 * length. trainTo is meant to come before a city name, giving "En train vers Saragosse" for
 * zaragoza; the city keys are identifiers and stay untranslated. The countdown units carry no
 * number, which is shown beside them.
 */
export const homepage = {
  title: 'Le train à petit prix',
  subtitle: 'En France et en Espagne, à grande vitesse ou en train classique',
  trafficInfoLink: "Voir l'info trafic",
  journeysQuickAccess: {
    title: 'Vos trajets favoris',
    label: 'Réservez en quelques gestes',
    cta: 'Réserver',
  },
  offers: {
    description: 'Un billet tout simple, et les options que vous voulez.',
    link: 'Découvrir nos offres',
    ourProduct: 'Voyager avec ZENTA',
    content: {
      advantages: {
        title: "L'essentiel est compris",
        description: ['Une place réservée', 'Un bagage à main et un bagage cabine'],
      },
      destinations: {
        title: 'Des destinations pour toutes les envies',
        description: ['Les grandes villes', 'La mer et la montagne', "La France et l'Espagne"],
      },
      lowCost: {
        title: "Des petits prix toute l'année",
        description: ['Un prix fixe pour les enfants', 'La gratuité pour les Nimbos'],
      },
      options: {
        title: 'Des options à la carte',
        description: [
          'Le choix de votre place',
          'Un bagage supplémentaire',
          "L'échange sans frais avec ZENTAFLEX",
        ],
      },
    },
  },
  destinations: {
    description: 'Des idées pour votre prochain voyage',
    trainTo: 'En train vers',
    cities: {
      barcelona: 'Barcelone',
      madrid: 'Madrid',
      tarragona: 'Tarragone',
      zaragoza: 'Saragosse',
    },
  },
  store: {
    description: "Réservez, retrouvez vos billets et suivez votre train avec l'appli ZENTA.",
  },
  countdownTimer: {
    days: 'jours',
    hours: 'heures',
    minutes: 'minutes',
    seconds: 'secondes',
  },
} as const;
