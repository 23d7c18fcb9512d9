import {
  groupPassengersByTypes,
  passengerProfileToType,
  passengersHasDiscountCards,
  passengerTypesAndPetsAndBabiesToPax,
  paxParamsToPassengerTypes,
} from './passengers';
import type { TravelerCounts, TravelerProfile } from './travelers';

it.each<[TravelerCounts, string]>([
  [{ wheelchairUser: 'A', disabilityCard: true, adults: 1 }, 'A DCH'],
  [{ wheelchairUser: 'A', disabilityCard: true, adults: 2 }, 'A DCH, A ACC'],
  [{ wheelchairUser: 'A', adults: 1 }, 'A WH'],
  [{ wheelchairUser: 'A', adults: 2 }, 'A WH, A ACC'],
  [{ wheelchairUser: 'A', adults: 1, children: 1 }, 'A WH, C ACC'],
  [{ wheelchairUser: 'C', disabilityCard: true, adults: 1, children: 1 }, 'A ACC, C DCH'],
  [{ wheelchairUser: 'C', adults: 1, children: 1 }, 'A ACC, C WH'],
  [{ adults: 2, children: 1 }, 'A, A, C'],
])('the counts %j become the passengers %s, and those the counts again', (counts, expected) => {
  const passengers = paxParamsToPassengerTypes(counts);

  expect(passengers.map(passenger => Object.values(passenger).join(' ')).join(', ')).toBe(expected);
  expect(passengerTypesAndPetsAndBabiesToPax(passengers, 1, 2)).toEqual({
    children: 0,
    disabilityCard: false,
    pets: 1,
    nbBabies: 2,
    ...counts,
  });
});

it('groups adults and children, and nobody else', () => {
  const passengers = [{ type: 'C' }, { type: 'B' }, { type: 'A' }, { type: 'C' }];

  expect(groupPassengersByTypes(passengers, list => list.length)).toEqual({
    adults: 1,
    children: 2,
  });
  expect(groupPassengersByTypes(undefined, list => list)).toEqual({ adults: [], children: [] });
});

it('does not take an empty list of cards for a card', () => {
  expect(passengersHasDiscountCards([{ type: 'A' }, { type: 'A', discountCards: [] }])).toBe(false);
  expect(passengersHasDiscountCards([{ type: 'A', discountCards: [{ code: 'C01' }] }])).toBe(true);
});

it('knows no passenger type for babies', () => {
  expect(passengerProfileToType('children')).toBe('C');
  expect(() => passengerProfileToType('babies' as TravelerProfile)).toThrow(
    'Unexpected value babies',
  );
});
