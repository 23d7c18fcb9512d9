import type { BookingRecord, Family, Passenger, Travel } from '#core/api/records';
import { cartOf } from '#core/booking/testing/carts';
import {
  aBooking,
  anOption,
  aParty,
  aSeat,
  aStop,
  aTravelBy,
  classicSpeed,
} from '#core/booking/testing/records';
import { type CartInfos, getCartInfos } from './cartInfos';

it('is absent for a direction that is not booked', () => {
  expect(getCartInfos({ direction: 'inbound', booking: aBooking(), stations: [] })).toBeUndefined();
});

it('has the times and stations, with the day in Paris and the map of the departure station', () => {
  const departureStation = aStop({
    departureTimestamp: '2027-05-01T00:30:00+02:00',
    acces: 'Hall 1',
    accesUrl: '/paris.pdf',
  });

  expect(cartOf({ serviceDate: '', departureStation })).toMatchObject({
    date: '2027-05-01',
    duration: 125 * 60_000,
    origin: { name: 'Paris Sud', synonym: 'Paris', acces: 'Hall 1', accesUrl: '/paris.pdf' },
    destination: {
      name: 'Lyon Centre',
      synonym: '',
      timestamp: '2027-05-01T02:35:00+02:00',
      acces: null,
      accesUrl: '/paris.pdf',
    },
  });
});

it('describes the trains and their packages', () => {
  const plus = { name: 'Plus', productFamilyId: 'PLUS', state: 'Cancelled' } as const;

  expect(cartOf(aTravelBy({ serviceType: classicSpeed }, plus, {}))).toMatchObject({
    type: 'Basique + Plus',
    hasZentaPlusSegment: true,
    segments: [
      { isZentaSlow: true, isZentaPlus: false, isCancelled: false },
      { isZentaSlow: false, isZentaPlus: true, isCancelled: true },
      {},
    ],
  });
});

it.each<[Family[], string | undefined]>([
  [['NEXT', 'KELM'], 'primary'],
  [['NEXT', 'PLUS'], 'secondary'],
  [['PLUS', 'BENCH'], undefined],
  [[], undefined],
])('the families %j have the colour %s', (families, color) => {
  const travel = aTravelBy(...families.map(productFamilyId => ({ productFamilyId })));

  expect(cartOf(travel).familyThemeColor).toBe(color);
});

const waiting = { vedereviro: { canVedereviro: true, waitingSlot: 2 } };

it.each<[string, Partial<Travel>, Partial<CartInfos>]>([
  [
    'absent',
    {},
    { ticketDifference: null, newPrice: null, oldPrice: 0, provisionalCompensationFees: 0 },
  ],
  [
    '0',
    { discount: 0, ticketDifference: 0, newPrice: 0, priceToBePaid: 0, ...waiting },
    {
      totalDiscount: null,
      ticketDifference: 0,
      newPrice: null,
      priceToBePaid: null,
      isPendingResale: false,
    },
  ],
  [
    'between two cents',
    { price: 1.005, originalPrice: 2.675, discount: 0.125, newPrice: 9.999, ...waiting },
    {
      totalPrice: 1.01,
      originalPrice: 2.68,
      totalDiscount: 0.13,
      newPrice: 10,
      isPendingResale: true,
    },
  ],
  [
    'of a pack on two trains',
    aTravelBy({ packPrice: 12.345 }, { packPrice: 99 }),
    { packPrice: 24.7 },
  ],
])('prices that are %s', (_, travel, prices) => {
  expect(cartOf(travel)).toMatchObject(prices);
});

describe('the travellers', () => {
  const military = { discountCards: [{ code: 'C01' }] };
  const police = { discountCards: [{ code: 'C02' }] };
  const seats = [20, 30, 40].map((seatPrice, index) =>
    aSeat({ passengerId: `passenger_${index + 1}`, seatPrice }),
  );
  const twoTrains = aTravelBy({ seatMapPassengers: seats }, { seatMapPassengers: seats });

  it.each<[string, Partial<Passenger>[], string[]]>([
    ['in the order met', [{ type: 'C' }, {}, {}], ['1 children at 40', '2 adults at 60']],
    [
      'with cards',
      [police, military, {}],
      ['1 policemen at 40', '1 militaries at 60', '1 adults at 80'],
    ],
    [
      'with a child twice',
      [{ type: 'C', ...military }],
      ['1 militaries at 40', '1 children at 40'],
    ],
    [
      'with a free accompanist',
      [{ disabilityType: 'DCH' }, { disabilityType: 'ACC' }],
      ['1 adults at 40', '1 freeAccompanist at 0'],
    ],
    [
      'with one who pays',
      [{ disabilityType: 'WH' }, { disabilityType: 'ACC' }],
      ['2 adults at 40'],
    ],
  ])('are grouped by fare, %s', (_, party, expected) => {
    const { passengersSummary } = cartOf(twoTrains, { passengers: aParty(...party) });

    expect(
      Object.entries(passengersSummary).map(
        ([fare, { count, price }]) => `${count} ${fare} at ${price}`,
      ),
    ).toEqual(expected);
  });

  it('are counted before they have names, and never as less than one adult', () => {
    const passengers = aParty({ type: 'C', firstName: '', lastName: '', ...police });
    const cart = cartOf({ totalChildrenPrice: 8.004 }, { passengers });

    expect(cart).toMatchObject({ nbAdults: 1, totalPayingPassenger: 1, hasDiscountCards: true });
    expect(cart.passengers.children).toEqual({ count: 1, totalPrice: 8, names: [], info: [] });
    expect(cart.passengersSummary.children?.info).toEqual([]);
  });

  it.each<[string, Partial<Travel>, Partial<BookingRecord>, object | undefined]>([
    [
      'share their price',
      { animalPrice: 10 },
      { nbAnimal: 3 },
      { count: 3, price: 10 / 3, info: [] },
    ],
    ['are hidden without a price', { animalPrice: null }, { nbAnimal: 3 }, undefined],
  ])('include pets, which %s', (_, travel, booking, animals) => {
    expect(cartOf(travel, booking).passengersSummary.animals).toEqual(animals);
  });
});

describe('an unpaid change', () => {
  const added = (optionName: string, quantity: number, addedProvisionalCount: number) =>
    anOption({ optionName, quantity, addedProvisionalCount });
  const travel = {
    ...aTravelBy({ seatMapPassengers: [aSeat({ name: 'Solo', isSeatProvisional: true })] }),
    options: [
      added('luggage', 3, 1),
      added('pram', 2, 2),
      added('Seatmap', 2, 1),
      added('seatmap', 1, 1),
      added('ANEWANI_GLOB_ALL_01', 1, 1),
    ],
    animalPrice: 10,
    addedAnimalProvisionalCount: 2,
    animalProvisionalPrice: 20,
    addedPassengers: { passengers: [{ passengerId: 'passenger_2' }], unitPrice: 8 },
  };
  const booking = { nbAnimal: 3, passengers: aParty({}, { type: 'C', lastName: '' }) };
  const listed = (options: { optionName: string; quantity: number }[] = []) =>
    options.map(({ optionName, quantity }) => `${quantity} ${optionName}`).join(', ');

  it('is listed apart from what has been paid', () => {
    const { provisionalPassengersAndOptions: additions, ...cart } = cartOf(travel, booking);

    expect(listed(cart.options)).toBe('2 luggage, 1 Seatmap');
    expect(cart.optionsWithoutSeatmap).toMatchObject([{ iconName: 'bagXl16' }]);
    expect(cart).toMatchObject({ animals: { count: 1 }, segmentsPassengersSeat: undefined });
    expect(cart.passengers).not.toHaveProperty('children');

    expect(listed(additions?.options)).toBe('1 luggage, 2 pram, 1 seatmap');
    expect(additions).toMatchObject({
      animals: { quantity: 2, unitPrice: 10 },
      children: {
        quantity: 1,
        unitPrice: 8,
        passengers: [{ name: 'Ada ', birthDate: '1990-03-12' }],
      },
      passengersSeats: [{ passengersSeats: [{ seatType: 'Solo' }] }],
    });
  });

  it('is part of the cart in an exchange', () => {
    const cart = cartOf(travel, booking, true);

    expect(listed(cart.optionsWithoutSeatmap)).toBe('3 luggage, 2 pram, 1 ANEWANI_GLOB_ALL_01');
    expect(cart.segmentsPassengersSeat).toHaveLength(1);
    expect(cart.provisionalPassengersAndOptions).toBeUndefined();
  });

  it('can be a free upgrade, but not a price difference alone', () => {
    const additionsOf = (change: Partial<Travel>) => cartOf(change).provisionalPassengersAndOptions;

    expect(additionsOf({ upgradeProvisionalTotalPrice: 0 })).toBeDefined();
    expect(additionsOf({ seatmapPriceDifference: 4 })).toBeUndefined();
  });
});
