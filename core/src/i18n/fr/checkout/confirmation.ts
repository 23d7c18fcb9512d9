export const confirmation = {
  title: 'Votre réservation est confirmée !',
  mobileTitle: 'Confirmation',
  subtitle: 'Nous vous avons envoyé un e-mail récapitulatif. Bon voyage !',
  detailsFollow:
    'Votre réservation est payée, et son détail suivra. Vérifiez votre connexion, puis actualisez.',
  bookingNumber: 'Votre numéro de réservation',
  myBookings: 'Mes réservations',
  documentTitle: 'Confirmation - ZENTA',
  createMyAccountButton: {
    title: 'Créer mon compte',
    description1: 'Gagnez du temps la prochaine fois : ',
    linkDescription: 'créez votre compte',
    description2: ' et retrouvez tous vos billets au même endroit.',
  },
  actions: {
    accessMyBooking: 'Voir ma réservation',
    addOptions: 'Ajouter des options',
    bookAgain: 'Réserver un autre voyage',
    addToCalendar: 'Ajouter à mon calendrier',
    shareMyBooking: 'Partager mon voyage',
  },
  shareMessage: {
    head: "Voici le voyage que j'ai réservé",
    outbound:
      'Départ de {{departureStation}} le {{departureDate}} à {{departureTime}}. Arrivée à {{arrivalStation}} à {{arrivalTime}}',
    inbound:
      'Retour le {{departureDate}} au départ de {{departureStation}} à {{departureTime}}. Arrivée à {{arrivalStation}} à {{arrivalTime}}',
    onBoardOf: {
      one: ' à bord du ZENTA {{trainNumbers0}}.',
      other: ' à bord des ZENTA {{trainNumbers0}} et {{trainNumbers1}}.',
    },
  },
} as const;
