import { URLS } from '#core/constants/links';

export const assistanceModals = {
  wheelchairUser: {
    title: 'Voyageur à mobilité réduite',
    descriptionHead: 'Pour une assistance en gare, contactez ',
    assistantLink: 'le service Kovanta',
    descriptionTail: ' dès votre réservation confirmée.',
    typeOfTraveler: 'Type de voyageur',
    childWarn: 'Un enfant en fauteuil roulant doit voyager avec un adulte.',
    cardLabel:
      "Le voyageur a une carte d'invalidité portant la mention « besoin d'accompagnement »",
    ourDedicatedPage: 'notre page dédiée',
    confirm: 'Confirmer',
    typeDropdown: {
      label: 'Faut-il un emplacement pour fauteuil roulant ?',
      placeholder: 'Choisissez une réponse',
      withWheelchair: 'Oui, pour voyager en fauteuil',
      withoutWheelchair: 'Non, un siège convient',
    },
    adultDropdown: {
      label: 'Qui voyage en fauteuil roulant ?',
      placeholder: 'Choisissez un voyageur',
      A: 'Un adulte',
      C: 'Un enfant',
    },
    paragraph1: {
      title: 'Kovanta',
      description:
        'Ce service gratuit vous accueille en gare et vous aide à monter dans le train et à en descendre.',
      label1: 'Réserver une assistance Kovanta',
      label2: 'Kovanta répond aussi par téléphone, au numéro indiqué sur son site.',
    },
    paragraph2: {
      title: 'Le jour du départ',
      description: "Présentez-vous à l'accueil de la gare au moins 30 minutes avant le départ.",
    },
    paragraph3: { title: 'Une question ? Notre service client vous répond.' },
    confirmed: {
      hasWheelchair:
        '<div><h2>Voyager en fauteuil roulant</h2>' +
        `<p>Vous voyagez dans votre fauteuil, avec un accompagnateur si vous le souhaitez. Vous êtes plus nombreux ? <a href="${URLS.WHEELCHAIR_FAQ3}" target="_blank">Découvrez comment réserver</a> ou <a href="${URLS.CONTACT}" target="_blank">écrivez-nous</a>.</p>` +
        '<h2>Assistance en gare</h2>' +
        `<p>Dès votre billet acheté, réservez gratuitement votre assistance auprès de <a href="${URLS.KOVANTA}" target="_blank">Kovanta</a>.</p></div>`,
      hasNotWheelchair: {
        hasDisabilityCard:
          '<div><h2>Vous voyagez accompagné</h2>' +
          `<p>Pour réserver la place de votre accompagnateur, <a href="${URLS.CONTACT}" target="_blank">contactez notre service client</a>.</p>` +
          '<h2>Assistance en gare</h2>' +
          `<p>Dès votre billet acheté, réservez gratuitement votre assistance auprès de <a href="${URLS.KOVANTA}" target="_blank">Kovanta</a>.</p></div>`,
        hasNotDisabilityCard:
          "<div><h2>Réservez comme d'habitude</h2>" +
          "<p>Vous n'avez rien à ajouter à votre recherche.</p>" +
          '<h2>Assistance en gare</h2>' +
          `<p>Dès votre billet acheté, réservez gratuitement votre assistance auprès de <a href="${URLS.KOVANTA}" target="_blank">Kovanta</a>.</p></div>`,
      },
    },
  },
  needAssistanceInStation: {
    title: "Besoin d'aide en gare ?",
    descriptionHead1: 'Le service ',
    descriptionHead2: 'Kovanta',
    descriptionHead3: ' vous accompagne gratuitement :',
    bullets: [
      "de l'accueil de la gare jusqu'à votre place",
      'pendant vos correspondances',
      "de votre place jusqu'à la sortie de la gare",
    ],
  },
  askAssistance: {
    close: 'Fermer',
    title: 'Demander une assistance',
    description1: 'Assistance en gare',
    description2:
      'Si vous êtes en situation de handicap ou à mobilité réduite, réservez gratuitement votre assistance auprès de ',
    description3: 'Kovanta',
    description4: 'Une autre demande ?',
    description5: 'Pour joindre notre service client, utilisez le',
    description6: 'formulaire de contact',
  },
} as const;
