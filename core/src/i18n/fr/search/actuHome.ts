/**
 * Promotes reselling a seat in exchange for a voucher, with a link label leading to the booking.
 */
export const actuHome = {
  resalePromotion: {
    title: 'Un imprévu ?',
    content:
      "Si vous ne partez plus, revendez votre place avec Vedereviro et recevez un bon d'achat.",
    linkLabel: 'Voir ma réservation',
  },
} as const;
