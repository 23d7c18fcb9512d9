/**
 * Tells a customer that the bank has not answered yet; the subtitle asks them not to pay again,
 * because the first payment is still pending.
 */
export const pendingConfirmation = {
  mobileTitle: 'Paiement en cours de validation',
  subtitle: 'Nous attendons la réponse de votre banque. Inutile de payer une seconde fois.',
  bookingNumber: 'Votre numéro de réservation',
  orderDetails: 'Dès que le paiement est accepté, vous recevez votre confirmation par e-mail.',
  documentTitle: 'Paiement en cours - ZENTA',
} as const;
