/**
 * Supplies the French texts of the price map: its titles, zoom buttons, filters and empty result.
 * infoPrice warns that prices depend on the seats left. The max label means "up to" and needs an
 * amount after it, while monoSegment limits the map to direct trips.
 */
export const zentaland = {
  title: 'ZENTALAND',
  webTitle: 'ZENTALAND, la carte des prix',
  infoPrice: 'Meilleurs prix relevés pour votre recherche, selon les places disponibles.',
  noResults:
    "Oups ! Il semble que nous n'ayons pas trouvé de trajets correspondant à vos critères de recherche. Nous vous invitons à les modifier pour trouver votre voyage idéal.",
  zoomIn: 'Agrandir la carte',
  zoomOut: 'Réduire la carte',
  filters: {
    title: 'Filtres',
    type: 'Type de train',
    highSpeed: 'Grande vitesse',
    classicSpeed: 'Train classique',
    monoSegment: 'Trajets directs uniquement',
    budget: 'Budget',
    max: "Jusqu'à",
  },
} as const;
