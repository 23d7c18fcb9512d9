/**
 * Supplies the French texts of the search form and what surrounds it: stations, dates, travellers,
 * discount cards and the next trip. Markers come in two styles, %{count} in numberOfResults and
 * double braces elsewhere, so a text moved between them must keep the style its reader fills. The
 * card help speaks of 10 digits and the example, 2061234567, has ten; change both together. The 50
 * km radius is likewise written into two messages and must match the distance used to look for
 * stations. carbonLabel starts with a space because it follows carbonQuantity. A delay has its own
 * wording for departure and arrival, plus a generic one.
 */
export const journeySearch = {
  title: 'Rechercher un train',
  description: 'Dites-nous où et quand, nous trouvons le meilleur prix.',
  numberOfResults: ' %{count} suggestions disponibles',
  emptyStations: 'Aucune gare trouvée',
  stationNotServed: 'ZENTA ne dessert pas cette gare. Essayez une ville voisine.',
  linkNotSearched:
    "Ce lien n'a pas permis de lancer la recherche. Vérifiez votre trajet, puis recherchez.",
  swapButtonAccessibility: 'Inverser les gares',
  travelersSummaryLabel: 'Voyageurs',
  travelersSummaryAccessibility: 'Modifier les voyageurs',
  travelersLeftText: 'Qui ?',
  submitButton: 'Rechercher',
  form: {
    deleteInboundDate: 'Supprimer le retour',
    comparePricesText: 'Comparer les prix des jours voisins',
    originField: { label: 'Gare de départ', placeholder: "D'où partez-vous ?" },
    favoriteOriginField: {
      label: 'Gare favorite',
      placeholder: "D'où partez-vous le plus souvent ?",
    },
    destinationField: { label: "Gare d'arrivée", placeholder: 'Où allez-vous ?' },
    outboundDateField: { label: "Date de l'aller", placeholder: 'Quand partez-vous ?' },
    inboundDateField: { label: 'Date du retour', placeholder: 'Quand rentrez-vous ?' },
  },
  travelers: {
    addCard: 'Ajouter une carte',
    submit: 'Valider',
    validateBasket: 'Valider mon panier',
    discountCard: {
      title: 'Carte militaire',
      description: 'Ajoutez votre carte pour profiter de votre réduction',
    },
    wheelchairUser: {
      title: 'Voyageur à mobilité réduite',
      hint: 'Ouvre quelques questions pour préparer votre voyage',
      description: {
        A: 'Un adulte voyage en fauteuil roulant',
        C: 'Un enfant voyage en fauteuil roulant',
      },
    },
  },
  discountCardsForm: {
    submit: 'Ajouter la carte',
    cancel: 'Annuler',
    title: 'Les 10 chiffres figurent au recto de votre carte.',
    description:
      'Saisissez le numéro de votre carte pour profiter de votre réduction. Elle pourra vous être demandée à bord.',
    header: 'Où trouver mon numéro ?',
    number: {
      label: 'Adulte militaire {{order}} - N° de carte',
      placeholder: 'Adulte militaire {{order}} - N° de carte',
    },
  },
  militaryDiscountCard: {
    title: 'Carte militaire',
    description: 'Votre carte militaire vous donne droit à une réduction sur votre billet.',
    example: 'Exemple : 2061234567',
  },
  vireloCard: {
    new: 'Nouveau',
    carbonQuantity: '0 g',
    carbonLabel: ' de CO2 émis en roulant',
  },
  accessibility: { zentaTrain: 'Train ZENTA' },
  stationLists: {
    searchHistory: 'Recherches récentes',
    topStations: 'Gares les plus demandées',
    allStations: 'Toutes les gares',
    searchAnywhere: "N'importe où",
    discoverZentalandPriceMap: 'Explorez la carte des prix ZENTALAND',
    geolocation: {
      aroundMe: 'Autour de moi',
      noStationsAround: 'Aucune gare ZENTA à moins de 50 km de vous',
      noStationsAroundForOrigin:
        'Aucune gare ZENTA située à moins de 50km de vous ne dessert la gare de départ sélectionnée : {{station}}',
      permissionError:
        'Une erreur est survenue, autorisez la géolocalisation puis rafraîchissez la page',
    },
    nearbyStations: { title: 'Gares à proximité', distance: '{{station}} à {{distance}} km' },
  },
  nextDepartureTripCard: {
    title: 'Votre prochain voyage',
    button: 'Voir ma réservation',
    disrupted: 'Votre trajet est perturbé',
    serviceInfo: {
      onTime: "Train à l'heure",
      blocked: 'Gare non desservie',
      correspondanceBreak: 'Risque de correspondance manquée',
      platformNumber: 'Voie {{platform}}',
      stopCount: { one: '{{count}} arrêt', other: '{{count}} arrêts' },
      delay: {
        departure: '{{delay}} min de retard au départ',
        arrival: "{{delay}} min de retard à l'arrivée",
        generic: '{{delay}} min de retard',
      },
      correspondanceDelayed: {
        title: 'Retard sur la correspondance',
        message: 'Voir détails ci-dessous',
      },
    },
  },
} as const;
