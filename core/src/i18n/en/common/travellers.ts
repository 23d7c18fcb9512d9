import type { travellers as french } from '#core/i18n/fr/common/travellers';
import type { Translated } from '#core/i18n/translated';

export const travellers: Translated<typeof french> = {
  travelers: {
    passengers: { one: 'Passenger', other: 'Passengers' },
    adults: { one: 'Adult', other: 'Adults' },
    children: { one: 'Child', other: 'Children' },
    pets: { one: 'Pet', other: 'Pets' },
    nbBabies: { one: 'Little One', other: 'Little Ones' },
    militaries: { one: 'Military adult', other: 'Military adults' },
    policemen: { one: 'Police', other: 'Polices' },
    freeAccompanist: { one: 'Accompanying person', other: 'Accompanying persons' },
    animals: { one: 'Animal', other: 'Animals' },
  },
  travelersSummary: {
    adults: { one: '1 adult', other: '%{count} adults' },
    children: {
      zero: '',
      one: '1 child',
      other: '%{count} children',
    },
    pets: {
      zero: '',
      one: '1 pet',
      other: '%{count} pets',
    },
    nbBabies: {
      zero: '',
      one: '1 Little One',
      other: '%{count} Little Ones',
    },
    wheelchairUser: 'Wheelchair user',
    withWheelchairUser: 'Including a wheelchair traveler',
  },
  travelersOrdered: { adults: 'Adult #{{order}}', children: 'Child #{{order}}' },
  disabilityTypes: {
    WH: 'Wheelchair user',
    DCH: 'Disability card holder',
    ACC: 'Accompanying person',
    NH: undefined,
  },
};
