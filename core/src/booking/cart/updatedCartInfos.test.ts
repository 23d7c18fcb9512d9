import type { Travel } from '#core/api/records';
import { parseOption } from '#core/booking/offeredOptions';
import { cartOf } from '#core/booking/testing/carts';
import { aBooking, aProduct, aTravel, aTravelBy } from '#core/booking/testing/records';
import { getUpdatedCartInfos } from './updatedCartInfos';

type Choice = Partial<Parameters<typeof getUpdatedCartInfos>[0]>;

const updated = (choice: Choice, travel: Partial<Travel> = {}) =>
  getUpdatedCartInfos({
    booking: aBooking({ outbound: aTravel(travel) }),
    cartInfos: Object.freeze(cartOf(travel)),
    availableOptions: [aProduct(), aProduct({ optionName: 'pram' })].map(product =>
      parseOption(product),
    ),
    ...choice,
  });

const twoBags = {
  selectedOptions: [
    { id: 'luggage', quantity: 2 },
    { id: 'bike', quantity: 1 },
  ],
};
const petAndChild = { passengers: { pets: 1, children: 1 } };
const upgrade = { zentaPlusUpgradePrice: 9 };
const addedChild = { addedPassengers: { passengers: [{ passengerId: 'x' }], unitPrice: 8 } };

it.each<[string, Choice, Partial<Travel>, number]>([
  ['two bags, and a bike that is not offered', twoBags, {}, 80],
  ['a pet and a child on two trains', petAndChild, aTravelBy({}, {}), 86],
  ['an upgrade', { ...upgrade, isZentaPlusUpgradeSelected: true }, {}, 59],
  ['an upgrade that is only offered', upgrade, {}, 50],
  ['an upgrade from before', upgrade, { upgradeProvisionalTotalPrice: 7 }, 57],
  ['bags on an exchanged journey', twoBags, { newPrice: 62, priceToBePaid: 12 }, 42],
  ['a pet from before', {}, { addedAnimalProvisionalCount: 1 }, 60],
  [
    'one that the back end has priced',
    {},
    { addedAnimalProvisionalCount: 1, animalProvisionalCount: 1 },
    50,
  ],
  ['a child that the back end has priced', {}, addedChild, 50],
  ['anything on a cancelled journey', { ...twoBags, ...petAndChild }, { state: 'Cancelled' }, 0],
])('prices a ticket of 50 with %s', (_, choice, travel, total) => {
  expect(updated(choice, travel)).toMatchObject({ totalPrice: total, priceToBePaid: total });
});

it('adds the choice to what was being added', () => {
  const cart = updated({ ...twoBags, passengers: { children: 2, nbBabies: 1 } }, addedChild);

  expect(cart.nbBabies).toBe(1);
  expect(cart.provisionalPassengersAndOptions).toMatchObject({
    options: [{ optionName: 'luggage', quantity: 2, price: 15, iconName: 'bagXl16' }],
    children: { quantity: 3, unitPrice: 8, passengers: [{}] },
    animals: undefined,
  });
});

it('announces a change of seat, and nothing when nothing is chosen', () => {
  const additionsOf = (choice: Choice) => updated(choice).provisionalPassengersAndOptions;

  expect(additionsOf({ isChangeSeatSelected: true })?.passengersSeats).toEqual([]);
  expect(additionsOf({ selectedOptions: [{ id: 'pram', quantity: 0 }] })).toBeUndefined();
});
