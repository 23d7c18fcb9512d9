export const retrieval = {
  loginByEmail: {
    title: 'Mes billets',
    heading: 'Retrouvez votre réservation',
    bookingNumberTip: 'Ce numéro de 6 caractères figure dans votre e-mail de confirmation.',
    forgotLink: 'Numéro de réservation oublié ?',
    noUserFound:
      'Aucune réservation ne correspond aux informations saisies. Merci de vérifier les informations saisies et de recommencer.',
    noBooking:
      'Aucune réservation trouvée pour la combinaison email de réservation / numéro de réservation donnée. \nMerci de vérifier les informations saisies et de recommencer.',
    notAvailableForToOrGroup:
      'Votre dossier a été réservé par l’intermédiaire d’une Agence de voyages / Tour Opérateur. Merci de reprendre contact avec votre point de vente pour toute opération d’après-vente, ou information concernant votre réservation.',
    email: { label: 'Adresse e-mail', placeholder: 'camille@zenta.example' },
    bookingNumber: { label: 'Numéro de réservation', placeholder: 'A1BC23' },
  },
  forgottenBookingNumber: {
    title: 'Retrouver ma réservation',
    sectionTitle: 'Numéro de réservation oublié',
    infos:
      "Indiquez votre trajet et l'adresse e-mail utilisée pour réserver : nous vous enverrons votre numéro.",
    subInfo:
      "Ces informations ne servent qu'à retrouver votre réservation. Pour exercer vos droits sur vos données, utilisez ",
    address: 'ce formulaire',
    moreInfo: 'Pour en savoir plus, consultez notre ',
    link: 'charte de confidentialité',
    noUserFound:
      'Aucune réservation ne correspond aux éléments saisis, vérifiez vos informations. Si ces informations sont correctes ',
    textLink: 'consultez notre aide.',
    confirmModalContent:
      'Nous venons de vous envoyer votre numéro de réservation par e-mail.\nPensez à vérifier vos courriers indésirables.',
    documentTitle: 'Retrouver ma réservation - ZENTA',
    form: {
      destination: { label: 'Arrivée', placeholder: "Gare d'arrivée" },
      emailAddress: { label: 'Adresse e-mail', placeholder: 'camille@zenta.example' },
      origin: { label: 'Départ', placeholder: 'Gare de départ' },
      outboundDate: { label: "Date de l'aller", placeholder: 'Choisissez une date' },
    },
  },
} as const;
