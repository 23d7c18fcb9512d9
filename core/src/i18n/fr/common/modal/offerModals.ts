import { URLS } from '#core/constants/links';
import { settings } from '#core/settings';

export const offerModals = {
  optionInformations: {
    upgrade: {
      title: 'Passez à ZENTA PLUS',
      content:
        '<div><p>Pour 12 € par adulte et par train, ZENTA PLUS comprend :</p>' +
        '<ul style="list-style-type: disc">' +
        '<li>un bagage à main</li>' +
        '<li>un bagage cabine</li>' +
        '<li>un bagage supplémentaire</li>' +
        '<li>le choix de votre place</li>' +
        '<li>le Wi-Fi à bord</li>' +
        '<li>les divertissements à bord</li></ul></div>',
    },
    luggage: {
      title: 'Bagage supplémentaire',
      content:
        '<div><p>Votre billet comprend un bagage à main et un bagage cabine. Pour un bagage de plus, ou plus grand, ajoutez cette option.</p>' +
        `<p><a href="${URLS.FAQ_LINK}?question=${settings.FAQ_LUGGAGE}" target="_blank">Voir les dimensions autorisées</a></p></div>`,
    },
    bike: {
      title: 'Vélo sous housse',
      content:
        "<div><p>Démontez les roues et rangez votre vélo dans une housse : il voyagera dans l'espace bagages de votre voiture.</p>" +
        `<p><a href="${URLS.LINK_NECESSARY_INFOS}" target="_blank">Tout savoir pour voyager avec un vélo</a></p></div>`,
    },
    bikeHook: {
      title: 'Vélo non démonté',
      content:
        '<div><p>Dans nos trains classiques, un crochet est réservé à votre vélo : inutile de le démonter.</p>' +
        '<p>Les emplacements sont limités. Les tandems, vélos cargos et remorques ne sont pas admis.</p></div>',
    },
  },
  suggestAddLuggage: {
    title: 'Un bagage de plus à emporter ?',
    noThanks: 'Non merci',
    addLuggage: 'Ajouter des bagages',
  },
  comparePackage: {
    title: 'Comparer les offres',
    new: 'Nouveau',
    with: 'Avec',
    list: [
      {
        description: ['1 bagage à main', 'Sac à main ou sac à dos'],
        basique: 'inclus',
        plus: 'inclus',
      },
      {
        description: ['1 bagage cabine', 'Petit bagage sous siège'],
        basique: 'inclus',
        plus: 'inclus',
      },
      {
        description: ['1 bagage supplémentaire'],
        basique: 'En option',
        plus: 'inclus',
      },
      {
        description: ['Choix de la place'],
        basique: 'Dès 3 €',
        plus: 'inclus',
      },
      {
        description: ['Wi-Fi à bord'],
        basique: 'non inclus',
        plus: 'inclus',
      },
      {
        description: ['Divertissements à bord'],
        basique: 'non inclus',
        plus: 'inclus',
      },
    ],
    zentaBasicDescription: {
      packageName: ' ZENTA BASIQUE ',
      description: "vous voyagez au meilleur prix et n'ajoutez que ce qu'il vous faut.",
    },
    zentaPlusDescription: {
      packageName: ' ZENTA PLUS ',
      description: 'vous choisissez votre place, emportez un bagage de plus et profitez du Wi-Fi.',
    },
  },
  exchangeConditions: { title: "Conditions d'échange" },
  prohibitedBike: {
    title: 'Voyager avec un vélo',
    description1: {
      title: 'Vélo non démonté',
      titleForLC: 'Vélo non démonté, en train classique',
      content: [
        "Réservez un crochet avec l'option vélo non démonté.",
        'Les emplacements sont limités, pensez-y dès votre réservation.',
      ],
    },
    description2: {
      title: 'Vélo sous housse',
      titleForLC: 'Vélo sous housse, en train classique',
      content: [
        "Démontez les roues et rangez votre vélo dans une housse avant l'embarquement.",
        "Ajoutez l'option vélo à votre billet.",
      ],
    },
    description3: {
      title: 'Non admis à bord',
      content: 'Les tandems, les tricycles, les vélos cargos et les remorques.',
    },
    description4: { content: 'Pour en savoir plus, consultez ', link: 'notre page dédiée' },
  },
  seatMap: {
    new: 'Nouveau',
    title: 'Choisissez votre place',
    bookingWithBenchDescription:
      "Une partie de votre voyage se fait sur une banquette d'appoint, attribuée automatiquement. Pour le reste, vous pouvez choisir votre place.",
    choose: 'Choisir ma place',
    doNotChoose: 'Continuer sans choisir',
  },
  aisleSeatInfo: {
    title: "La banquette d'appoint",
    description: [
      'Quand le train est presque complet, nous ouvrons quelques places de plus.',
      'Ce sont des banquettes situées dans le couloir.',
      "Elles sont moins confortables qu'un siège.",
    ],
    question: "Qu'est-ce qui change ?",
    answerTitle: "Sur une banquette d'appoint :",
    answers: [
      "vous n'avez ni tablette ni prise électrique",
      'vous ne choisissez pas votre place',
      "l'offre ZENTA PLUS n'est pas proposée",
    ],
    close: "J'ai compris",
  },
  seatMapNearlyFull: {
    title: 'Ce train est presque complet',
    content: {
      withoutAddedChildren:
        "Il ne reste pas assez de places pour vous laisser choisir. Pas d'inquiétude, les vôtres sont bien réservées.",
      withAddedChildren:
        'Il ne reste pas assez de places pour vous laisser choisir. Nous installerons votre enfant au plus près de vous.',
    },
  },
  salesOpeningNotification: {
    zentaSlow: {
      title: 'Ce train classique sera bientôt en vente',
      description: [
        'Les billets de nos trains classiques sont mis en vente quelques semaines avant le départ.',
        "Laissez-nous votre adresse e-mail : nous vous préviendrons dès l'ouverture.",
      ],
    },
    highSpeed: {
      title: 'Ce train à grande vitesse sera bientôt en vente',
      description: [
        "Les meilleurs prix partent dès l'ouverture des ventes.",
        'Laissez-nous votre adresse e-mail : nous vous préviendrons le jour même.',
      ],
    },
  },
} as const;
