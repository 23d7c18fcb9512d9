/**
 * Contrasts the two kinds of train, each with a name and a short description, and lists the
 * selling points to set against them. The sale periods, 40 days and 9 months, are written out in
 * the texts and echoed in their keys, so a new period means changing the text here, and a renamed
 * key means changing its readers too.
 */
export const compareServiceType = {
  handlerHeader: 'Comparer nos trains',
  subtitle: 'Deux façons de voyager avec ZENTA',
  classicSpeedName: 'Train Classique',
  highSpeedName: 'Grande Vitesse',
  classicSpeedDescription: 'Prenez le temps de voyager, à tout petit prix.',
  highSpeedDescription: 'Traversez le pays en quelques heures.',
  itemsDescription: {
    newDestinations: 'De nouvelles destinations',
    fixedPrice: "Des prix fixes jusqu'au départ",
    fourtyDaysInAdvance: "En vente 40 jours à l'avance",
    nineMonthsInAdvance: "En vente jusqu'à 9 mois à l'avance",
    fastTravel: 'Des trajets plus rapides',
    chooseSeat: 'Le choix de votre place',
  },
} as const;
