export const cartHandler = {
  whoTravels: 'Qui voyage ?',
  includedOptions: { one: 'option incluse', other: 'options incluses' },
  pack: 'Offre',
  options: { one: 'Option supplémentaire', other: 'Options supplémentaires' },
  seatUnassigned: 'Place attribuée automatiquement',
  cta: { opened: 'Masquer le billet', closed: 'Voir le billet' },
  total: {
    inbound: 'Total du trajet retour',
    outbound: 'Total du trajet aller',
    both: 'Total aller-retour',
    generic: 'Total',
  },
  leftToPay: {
    inbound: 'Reste à payer pour le retour',
    outbound: "Reste à payer pour l'aller",
    both: 'Reste à payer',
  },
} as const;
