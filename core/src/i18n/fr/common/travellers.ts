/**
 * Supplies the French names of traveller groups, the counted summary line, the numbered labels and
 * the disability texts. A count picks the form: with 3 children, other gives "3 Enfants", while
 * zero gives an empty text for children, pets and nbBabies, so an absent group adds no words;
 * adults has no zero form. Counts are filled through %{count} but ranks through {{order}}, so keep
 * each marker as written. One disability type holds undefined, and code that reads it must accept
 * a missing label.
 */
export const travellers = {
  travelers: {
    passengers: { one: 'Passager', other: 'Passagers' },
    adults: { one: 'Adulte', other: 'Adultes' },
    children: { one: 'Enfant', other: 'Enfants' },
    pets: { one: 'Animal', other: 'Animaux' },
    nbBabies: { one: 'Nimbo', other: 'Nimbos' },
    militaries: { one: 'Adulte militaire', other: 'Adultes militaires' },
    policemen: { one: 'Police', other: 'Polices' },
    freeAccompanist: { one: 'Accompagnateur gratuit', other: 'Accompagnateurs gratuit' },
    animals: { one: 'Animal', other: 'Animaux' },
  },
  travelersSummary: {
    adults: { one: '1 Adulte', other: '%{count} Adultes' },
    children: {
      zero: '',
      one: '1 Enfant',
      other: '%{count} Enfants',
    },
    pets: {
      zero: '',
      one: '1 animal',
      other: '%{count} animaux',
    },
    nbBabies: {
      zero: '',
      one: '1 Nimbo',
      other: '%{count} Nimbos',
    },
    wheelchairUser: 'Voyageur en fauteuil roulant',
    withWheelchairUser: 'Dont un voyageur en fauteuil roulant',
  },
  travelersOrdered: { adults: 'Adulte n°{{order}}', children: 'Enfant n°{{order}}' },
  disabilityTypes: {
    WH: 'En fauteuil roulant',
    DCH: "Titulaire d'une carte d'invalidité",
    ACC: 'Accompagnateur',
    NH: undefined,
  },
} as const;
