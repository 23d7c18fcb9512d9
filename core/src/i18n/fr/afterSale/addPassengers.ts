export const addPassengers = {
  headerTitle: 'Ajouter des passagers',
  title: 'Qui vous accompagne ?',
  confirm: "J'ai compris",
  backToBooking: 'Revenir à ma réservation',
  failedToFindSeatTitle: "Aucun siège n'est disponible dans votre voiture ZENTA.",
  failedToFindSeat: [
    "Malheureusement nous n'avons pas pu trouver de place à proximité de la vôtre pour votre petit voyageur. Nous vous invitons à modifier le placement de vos billets ou à faire un échange pour un autre train.",
    "Pour plus d'informations, consultez notre",
    'page dédiée.',
  ],
  documentTitle: 'Ajouter des passagers - ZENTA',
  validForTheEntireReservation: 'Ils seront ajoutés à tous les trajets de votre réservation.',
  badgeTitle: 'Un adulte de plus ? ',
  badgeLink: 'Voici comment faire',
  validForEntireReservation: 'Pour toute la réservation',
  travelers: {
    children: {
      title: 'Enfant',
      description: 'Moins de 12 ans',
      descriptionOfThePlace: 'Moins de 12 ans, avec sa propre place',
      priceInfo: '8 € par train',
      priceInfoAddPassenger: '+8 € par enfant et par train',
      info: {
        title: 'Voyager avec un enfant',
        content:
          '<div><p>Avant 12 ans, votre enfant voyage pour 8 € par train, avec sa propre place et ses bagages.</p>' +
          "<p>Il doit être accompagné d'un adulte. Nous l'installons au plus près de vous.</p></div>",
      },
    },
    nbBabies: {
      title: 'Nimbo',
      description: 'Moins de 4 ans',
      descriptionOfThePlace: 'Moins de 4 ans, sur vos genoux',
      priceInfo: 'Gratuit',
      priceInfoAddPassenger: 'Gratuit',
      info: {
        title: 'Voyager avec un Nimbo',
        content:
          '<div><p>Avant 4 ans, votre Nimbo voyage gratuitement sur vos genoux (un Nimbo par adulte).</p>' +
          "<p>Pour qu'il ait sa propre place, ajoutez-le comme enfant.</p></div>",
      },
    },
    pets: {
      title: 'Animal',
      descriptionOfThePlace: '',
      priceInfo: '10 € par train',
      priceInfoAddPassenger: '+10 € par animal et par train',
      info: {
        title: 'Voyager avec un animal',
        content:
          '<div><p>Votre animal voyage pour 10 € par train (un animal par adulte) :</p>' +
          '<ul style="list-style-type: disc">' +
          "<li>dans un sac ou un panier fermé s'il est petit</li>" +
          "<li>en laisse et muselé, à vos pieds, s'il est grand</li></ul>" +
          "<p>Les chiens guides et d'assistance voyagent gratuitement.</p></div>",
      },
    },
  },
  modal: {
    title: 'Ajouter un adulte',
    description: 'Un adulte ne peut pas être ajouté à une réservation existante.',
    description1: 'Réservez-lui un billet à part, dans le même train.',
    description2: 'Pour voyager ensemble, choisissez-lui une place près de la vôtre.',
  },
  cta: { addOutboundOptions: "Ajouter des options à l'aller" },
} as const;
