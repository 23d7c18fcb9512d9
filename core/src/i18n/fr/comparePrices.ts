/**
 * Holds the French wording for comparing round-trip prices; the sentence about the boxes says that
 * a price covers the whole party, not one person.
 */
export const comparePrices = {
  documentTitle: 'Comparer les prix - ZENTA',
  headingTitle: 'Vos dates sont souples ?',
  headingSubTitle: "Trouvez l'aller-retour le moins cher",
  title: 'Comparer les prix',
  explanatorySentence:
    "Chaque case indique le meilleur prix de l'aller-retour, pour tous les voyageurs.",
  continue: 'Continuer',
} as const;
