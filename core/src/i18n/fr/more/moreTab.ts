/**
 * Labels the entries that lead to help, legal pages, traffic news, bookings and settings; version
 * is a bare word, so the number is set beside it.
 */
export const moreTab = {
  faq: 'Aide et questions fréquentes',
  legalInfos: 'Informations légales',
  cgv: 'Conditions générales de vente',
  confidentiality: 'Charte de confidentialité',
  live: 'Info trafic',
  booking: 'Mes réservations',
  newsletter: 'Newsletter',
  version: 'Version',
  accessibility: 'Accessibilité',
  settings: 'Paramètres',
} as const;
