import type { BookingTypes, CartDetailsTypes } from '@zenta/core';
import { type CartContents, cartHandlerModel } from './cartHandlerModel';
import { type CartPackage, packageModel } from './packageModel';

type Cart = CartDetailsTypes.CartInfos;

const cart = (fields: Partial<Cart>) => ({ totalPrice: 20, state: null, ...fields }) as Cart;
const outbound = cart({ direction: 'outbound' });
const inbound = cart({ direction: 'inbound', totalPrice: 15.5, priceToBePaid: 5 });
const afterSale = { outbound, inbound, isAfterSale: true };

it.each<[string, CartContents, Partial<ReturnType<typeof cartHandlerModel>>]>([
  [
    'a return trip',
    { outbound, inbound },
    { total: { kind: 'both', price: 35.5 }, amountsToPay: undefined },
  ],
  ['the way back alone', { inbound }, { total: { kind: 'inbound', price: 15.5 } }],
  [
    'a cart paid by vouchers',
    { outbound, totalOverride: 0 },
    { total: { kind: 'outbound', price: 0 } },
  ],
  [
    'a cancelled direction',
    { outbound: cart({ state: 'Cancelled' }), inbound },
    { details: [inbound] },
  ],
  ['a change', afterSale, { total: { kind: 'generic', price: 35.5 }, amountsToPay: [inbound] }],
  ['a change at its payment', { ...afterSale, noLeftToPay: true }, { amountsToPay: [] }],
  [
    'a hidden total',
    { ...afterSale, shouldHideTotal: true },
    { total: undefined, amountsToPay: undefined },
  ],
])('the sheet sums up %s', (_, contents, model) => {
  expect(cartHandlerModel(contents)).toMatchObject(model);
});

const option = (fields: Partial<BookingTypes.CartOption>) =>
  Object.freeze({ optionName: 'luggage', name: 'Luggage', quantity: 1, price: 5, ...fields });

it.each<[string, Partial<BookingTypes.CartOption>[], string[]]>([
  [
    'of one short name are merged',
    [{ shortname: 'Bag' }, { shortname: 'Bag', quantity: 2 }],
    ['3 Bag'],
  ],
  ['without a short name stay apart', [{}, { name: 'Pram' }], ['1 Luggage', '1 Pram']],
  [
    "leave out pets and a child's flexibility",
    [
      { name: 'ZENTAFLEX enfant', shortname: 'Flex' },
      { name: 'ZENTAFLEX', shortname: 'Flex', quantity: 2 },
      { optionName: 'ANEWANI_GLOB_ALL_01' },
    ],
    ['2 Flex'],
  ],
])('additional options %s', (_, options, lines) => {
  const model = packageModel({ options: options.map(option) });

  expect(model?.additional.map(({ quantity, label }) => `${quantity} ${label}`)).toEqual(lines);
});

it.each<[CartPackage['familyThemeColor'], number]>([
  ['primary', 3],
  ['secondary', 2],
])(
  'an adult, a soldier and a child of the %s family pay %i packages',
  (familyThemeColor, count) => {
    const group = { count: 1, price: 10, info: [] };
    const passengersSummary = { adults: group, militaries: group, children: group };
    const cart = { options: [option({})], familyThemeColor, nbAdults: 2, passengersSummary };

    expect(packageModel(cart)?.count).toBe(count);
  },
);
