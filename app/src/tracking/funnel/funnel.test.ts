import { type JourneySearchTypes, Utils } from '@zenta/core';
import { returnTrip } from '#app/tracking/testing/returnTrip';
import type { TrackedBooking } from '#app/tracking/trackedBooking';
import { getTainType, transformServiceToTrackableItem } from './items';
import {
  camelCaseExceptions,
  getTransactionId,
  getVariantFromJourneySearchParams,
  removeEmptyFields,
} from './payloads';
import { calculateProductPriceTaxIncluded, getSaleTotal, getUnitPrice } from './prices';

const { outbound, inbound } = returnTrip;

it('describes a ticket, and sends it in snake case without its empty fields', () => {
  const item = transformServiceToTrackableItem({
    service: { ...outbound, price: 0 },
    direction: 'outbound',
    itemCategory: 'ticket',
    quantity: 2,
    coupon: undefined,
  });

  expect(getTainType(item.itemCategory2)).toBe('GV');
  expect(
    removeEmptyFields({
      items: [null, Utils.transform.snakeCaseKeys(item, camelCaseExceptions)],
      value: NaN,
    }),
  ).toStrictEqual({
    items: [
      {
        item_id: 'train-7801|1_2|train-4401|2_3',
        item_name: 'paris_sud|sainttienne_ltrat_2',
        item_category: 'ticket',
        item_category2: 'high_speed',
        item_category3: 'connection',
        item_variant: 'outbound',
        item_brand: '',
        quantity: 2,
        price: 0,
        currency: 'EUR',
      },
    ],
  });
});

it.each([
  ['option', 'BAGC', 'train-4402|3_1|BAGC'],
  ['update', 'update', 'train-4402|3_1'],
] as const)('names an %s after its journey', (itemCategory, optionName, itemId) => {
  const service = { ...inbound, optionName };
  expect(
    transformServiceToTrackableItem({ service, direction: 'inbound', itemCategory }),
  ).toMatchObject({
    itemId,
    itemName: `sainttienne_ltrat_2|paris_sud|${optionName}`,
    itemCategory2: 'classic_speed',
    itemCategory3: 'direct',
  });
});

it.each([
  [59, 2, 29.5],
  [10, 3, 3.33],
  [12, undefined, 12],
  [59, 0, 0],
  [-5, 1, 0],
  [NaN, 1, 0],
  [null, 1, 0],
])('a line of %s for %s units costs %s each', (price, quantity, each) => {
  expect(calculateProductPriceTaxIncluded({ price, quantity })).toBe(each);
});

it.each([
  [49.9, 10.2, 39.7],
  [19, 25, 0],
])('a sale of %d with vouchers of %d brings in %d', (price, totalVoucher, total) => {
  expect(getSaleTotal({ price, totalVoucher })).toBe(total);
});

it.each<[string, Partial<TrackedBooking>, 'outbound' | 'inbound', number]>([
  ['with the pack of each adult', {}, 'outbound', 25],
  [
    'with a child and a pet',
    { passengers: [{ type: 'A' }, { type: 'A' }, { type: 'C' }] },
    'inbound',
    19.33,
  ],
  ['without that direction', { inbound: null }, 'inbound', 0],
  ['without passengers', { passengers: [] }, 'outbound', 0],
])('gives the price per passenger %s', (_, change, direction, price) => {
  expect(getUnitPrice({ ...returnTrip, ...change }, direction)).toBe(price);
});

it.each<[Partial<TrackedBooking>, string]>([
  [{}, 'A1BC23|1_3|3_1'],
  [{ inbound: null, isAftersale: true }, 'af|A1BC23|1_3'],
  [
    { outbound: { ...outbound, departureStation: { name: '', UICStationCode: '9'.repeat(120) } } },
    `A1BC23|${'9'.repeat(100)}`,
  ],
])('names a transaction by its booking and routes (%#)', (change, id) => {
  expect(getTransactionId({ ...returnTrip, ...change })).toBe(id);
});

it.each<[JourneySearchTypes.Traveler[], string]>([
  [[{ type: 'A', disabilityType: 'ACC', discountCards: [{ code: 'C02' }] }], ''],
  [[{ type: 'C', disabilityType: 'DCH' }], 'mobilite reduite'],
  [
    [
      { type: 'A', discountCards: [{ code: 'C01' }] },
      { type: 'A', disabilityType: 'WH' },
    ],
    'mobilite reduite, militaire',
  ],
])('reports the variant of a search (%#)', (passengers, variant) => {
  expect(getVariantFromJourneySearchParams({ passengers })).toBe(variant);
});
