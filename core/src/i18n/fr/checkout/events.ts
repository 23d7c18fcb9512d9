export const events = {
  covid: {
    contact:
      'Pour des raisons sanitaires, nous devons pouvoir joindre chaque passager. Merci de vérifier leurs coordonnées.',
  },
  voucher: {
    military: 'Un code promo ne peut pas être utilisé avec votre réduction tarif spécial.',
    multiple:
      "Vous ne pouvez utiliser qu'un seul code promo par réservation. Ce code promo est utilisable avec un ou plusieurs bons d'achat.",
  },
} as const;
