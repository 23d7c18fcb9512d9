export const tickets = {
  title: 'Mes billets',
  outboundTicketLabel: 'Billet aller',
  inboundTicketLabel: 'Billet retour',
  download: 'Télécharger',
  bench: "Voiture {{carriage}} - Banquette d'appoint en couloir",
  placementWithDescription: 'Voiture {{carriage}} - {{description}} - Place {{number}}',
  placement: 'Voiture {{carriage}} - Place {{number}}',
  documentTitle: 'Mes billets - ZENTA',
  addedToWallet: 'Billets ajoutés à votre portefeuille',
  code: "Code du billet, à présenter à l'embarquement",
  inDoubt:
    "Nous ne savons pas encore si votre modification a abouti. Si c'est le cas, ce billet n'est plus valable : connectez-vous à internet pour le vérifier.",
  gotBackToBooking: 'Revenir à ma réservation',
  nbBabies: { one: '+1 Nimbo', other: '+%{count} Nimbos' },
  trainNumber: 'Train numéro : {{trainNumber}}',
  trainType: 'Type de train : {{trainType}}',
  bookingNumber: 'Numéro de réservation : {{bookingNumber}}',
  passengerCount: {
    one: '{{count}} passager (hors Nimbo) ',
    other: '{{count}} passagers (hors Nimbo) ',
  },
  passengerNumber: 'Passager {{passengerNumber}} ',
  travelTime: {
    title: 'Durée du trajet :',
    durationHours: '{{count}}h',
    durationMinutes: '{{count}}min',
  },
} as const;
