import { type APITypes, i18n } from '@zenta/core';
import { proposalModel } from '../proposalModel';
import { buildBookingRecapGroups } from './buildBookingRecapGroups';
import type { Recap, RecapSegment } from './recap';
import { detailsForJourneySearchPassengers, detailsForPets } from './travelerRows';

const { t } = i18n({ locale: 'fr-FR' });

const train = (productFamilyId: APITypes.Family, from: string, to: string, more = {}) =>
  ({
    productFamilyId,
    departureStation: { name: from },
    arrivalStation: { name: to },
    ...more,
  }) as RecapSegment;

const ends = { origin: { name: 'Paris' }, destination: { name: 'Melun' } };
const seat = { ...ends, carriage: 2, number: '11', description: 'Haut', unavailableSeat: false };
const solo = { ...seat, name: 'Solo' };

type Seats = Recap['passengers']['adults']['info'][number]['seats'];

const group = (...seatsOfEach: Seats[]) => ({
  count: seatsOfEach.length,
  totalPrice: 50,
  names: [],
  info: seatsOfEach.map(seats => ({ name: 'Ada', birthDate: '12/03/1990', seats })),
});

const recapWith = (change: Partial<Recap>) =>
  ({
    type: 'Basique',
    segments: [train('NEXT', 'Paris', 'Melun')],
    passengers: { adults: group([], []) },
    totalPayingPassenger: 2,
    animals: { count: 0, totalPrice: 0 },
    nbBabies: 0,
    totalDiscount: 0,
    conditions: [],
    options: [],
    optionsWithoutSeatmap: [],
    ...change,
  }) as Recap;

const rowsOf = (variant: string, change: Partial<Recap>) =>
  buildBookingRecapGroups(recapWith(change), t).find(each => each.variant === variant)?.details;

const twoTrains = (first: APITypes.Family, second: APITypes.Family, more = {}) => [
  train(first, 'Paris', 'Melun'),
  train(second, 'Melun', 'Dijon', more),
];

it('lists only those who travel, and the discount', () => {
  expect(rowsOf('travelers', {})).toMatchObject([{ label: '2 adultes', price: { amount: 50 } }]);
  expect(
    rowsOf('travelers', {
      passengers: { adults: group([]), children: group([]) },
      nbBabies: 1,
      animals: { count: 1, totalPrice: 10 },
      totalDiscount: 5,
    }),
  ).toMatchObject([
    { label: '1 adulte' },
    { label: '1 enfant' },
    { price: t('misc.free') },
    { price: { amount: 10 } },
    { label: t('common.militaryDiscount'), price: { amount: -5 } },
  ]);
});

it.each<[string, Seats[number], string[]]>([
  ['chosen', solo, ['Solo - Voiture 2, Place 11, Haut']],
  ['not chosen', seat, [t('cartHandler.seatUnassigned')]],
  ['unavailable', { ...solo, unavailableSeat: true }, [t('seatMap.noSeatAvailable')]],
  ['without a description', { ...solo, description: undefined }, []],
])('on one train, a seat that is %s follows its passenger', (_, given, texts) => {
  expect(rowsOf('travelers', { passengers: { adults: group([given]) } })).toMatchObject([
    { subLabels: ['Ada - 12/03/1990', ...texts] },
  ]);
});

it('leaves out the description of a seat on the classic train only', () => {
  const rows = rowsOf('travelers', {
    segments: twoTrains('NEXT', 'KELM', { isZentaSlow: true }),
    passengers: { adults: group([solo, solo]) },
  });
  const seats = [
    { seat: 'Solo - Voiture 2, Place 11, Haut' },
    { seat: 'Solo - Voiture 2, Place 11' },
  ];
  expect(rows).toMatchObject([{ subLabels: [{ identity: 'Ada - 12/03/1990', seats }] }]);
});

const next = { label: { name: 'Basique', color: 'primary' }, count: 0, price: '' };
const bench = { label: { color: undefined, iconName: 'banquette24' } };

it.each<[APITypes.Family, APITypes.Family, object[]]>([
  ['PLUS', 'PLUS', [{ label: { color: 'secondary' }, count: 2, price: { amount: 9 } }]],
  ['NEXT', 'PLUS', [next]],
  ['BENCH', 'BENCH', [bench]],
  [
    'NEXT',
    'BENCH',
    [
      { title: 'Paris - Melun', details: [next] },
      { title: 'Melun - Dijon', details: [bench] },
    ],
  ],
])('shows the packages of %s then %s', (first, second, rows) => {
  const segments = twoTrains(first, second);
  expect(rowsOf('packageType', { segments, packPrice: 9 })).toMatchObject(rows);
});

it('lists the options of the whole trip apart from the seats of each train', () => {
  const bag = { name: 'Bagage', optionName: 'bag', quantity: 2, price: 10 };
  const flex = { name: 'ZENTAFLEX_Child', quantity: 1, price: 0 };
  const chosenSeat = { name: 'Solo', optionName: 'SeatMap', quantity: 1, price: 7 };

  expect(
    rowsOf('options', {
      segments: twoTrains('NEXT', 'NEXT', { options: [bag, chosenSeat] }),
      optionsWithoutSeatmap: [bag, flex] as Recap['options'],
    }),
  ).toMatchObject([
    {
      details: [
        { count: 2, price: { amount: 10 }, priceColor: 'tertiary' },
        { label: t('cartSummary.zentaFlexChild'), price: t('optionsSelection.options.free') },
      ],
    },
    { title: 'Melun - Dijon', details: [{ label: 'Solo' }] },
  ]);
});

it('prices the travellers of a search by the resale, and its pets by a text', () => {
  const party = [{ type: 'A' }, { type: 'A' }] as const;
  const prices = { adults: 50, children: 0, total: 50 };

  expect([
    ...detailsForJourneySearchPassengers(t, party, prices, 'adults'),
    ...detailsForJourneySearchPassengers(t, party, prices, 'children'),
    ...detailsForJourneySearchPassengers(t, party, null, 'adults'),
    ...detailsForPets(t, { count: 1 }, 'Plus tard'),
    ...detailsForPets(t, { count: 0 }, 'Plus tard'),
  ]).toMatchObject([
    { label: '2 adultes', price: { amount: 50 } },
    { price: { amount: 0 } },
    { price: 'Plus tard' },
  ]);
});

it('proposes the first seat of each passenger who has one, adults first', () => {
  const adults = group([seat, { ...seat, number: '99' }], []);
  const children = group([{ ...seat, carriage: 4 }]);
  const { groups } = proposalModel(recapWith({ passengers: { adults, children } }), t);

  expect(groups.find(({ variant }) => variant === 'placements')?.details).toMatchObject([
    { emphasis: 'tertiary' },
    { label: 'Voiture 2 - Place 11' },
    { label: 'Voiture 4 - Place 11' },
  ]);
});
