export const pendingConfirmation = {
  mobileTitle: 'Paiement en cours de validation',
  subtitle: 'Nous attendons la réponse de votre banque. Inutile de payer une seconde fois.',
  bookingNumber: 'Votre numéro de réservation',
  orderDetails: 'Vous recevrez votre confirmation par e-mail dès que le paiement sera accepté.',
  documentTitle: 'Paiement en cours - ZENTA',
} as const;
