/**
 * Supplies the French texts of a grid that prices round trips by outbound and return date. Either
 * date can move by one day, so earlier and later each hold one label per direction. The dates
 * label must receive both outbound and inbound, and shiftFailed covers the case where prices for
 * the new days could not be loaded.
 */
export const comparePrices = {
  documentTitle: 'Comparer les prix - ZENTA',
  headingTitle: 'Vos dates sont souples ?',
  headingSubTitle: "Trouvez l'aller-retour le moins cher",
  title: 'Comparer les prix',
  explanatorySentence:
    "Chaque case indique le meilleur prix de l'aller-retour, pour tous les voyageurs.",
  shiftFailed: "Les prix de ces jours n'ont pas pu être chargés. Veuillez réessayer.",
  accessibility: {
    dates: 'Aller le {{outbound}}, retour le {{inbound}}',
    promo: 'Promotion',
    earlier: { outbound: 'Partir un jour plus tôt', inbound: 'Revenir un jour plus tôt' },
    later: { outbound: 'Partir un jour plus tard', inbound: 'Revenir un jour plus tard' },
  },
  continue: 'Continuer',
} as const;
