import { settings } from '@zenta/core';
import { callsOf, resetPhone } from '#app/phone/testing';
import { returnTrip } from '#app/tracking/testing/returnTrip';
import { type FunnelContext, type FunnelExtra, getEcommerceEventBuilder } from './eventTable';
import { cartOf, optionItem, ticketItem } from './lists';
import { sendEcommerceEvent } from './sendEcommerceEvent';

const back = {
  direction: 'inbound',
  service: { ...returnTrip.inbound, price: 50 },
  packageName: 'Zenta Plus',
} as const;
const ticket = ticketItem(back, { quantity: 2, ticketsPrice: 61 });
const bag = optionItem(back, { id: 'luggage', price: 5, quantity: 1 });
const vouchers = [
  { code: 'A5', amount: 5, type: 'DISCOUNT' },
  { code: 'MONEY', amount: 8, type: 'Voucher' },
  { code: 'B2', amount: 2, type: 'DISCOUNT' },
];

const context: FunnelContext = {
  outbound: { results: [], options: [] },
  inbound: { results: [ticketItem(back)], options: [bag], ticket },
  sale: {
    id: 'sale',
    items: cartOf([ticket, bag], vouchers),
    total: 51,
    vouchers,
    booking: returnTrip,
  },
  afterSale: {
    id: 'after',
    items: [],
    vouchers: [],
    booking: { ...returnTrip, isAftersale: true },
  },
};

function track(funnel: string, step: string, extra: FunnelExtra = {}) {
  const build = getEcommerceEventBuilder(funnel, step, context);
  if (build) sendEcommerceEvent(build(extra), 'hash');

  return {
    firebase: callsOf('firebaseAnalytics', 'logEvent').flat(),
    piano: callsOf('pianoAnalytics', 'sendEvents').flatMap(([events]) => events),
    adjust: callsOf('attribution', 'trackEvent').flat(),
  };
}

beforeEach(resetPhone);

it('sends nothing for an unknown step, and refuses a step without its extra value', () => {
  expect(track('salePayment', 'view')).toEqual({ firebase: [], piano: [], adjust: [] });
  expect(() => track('saleOptionInboundTravel', 'add')).toThrow(
    'missing extra params <addedOptions>',
  );
});

it('prices a pressed journey per passenger', () => {
  const journeySearchService = { ...back.service, packages: [{ passengers: ['A', 'A'] }] };

  expect(track('saleResultInboundTravel', 'select', { journeySearchService })).toMatchObject({
    firebase: ['select_item', { item_list_id: 'search-inbound-result', items: [{ quantity: 2 }] }],
    piano: [{ name: 'product.click', data: { product_pricetaxincluded: 25, product_brand: '' } }],
    adjust: [],
  });
});

it('matches added options among those offered for the direction', () => {
  const addedOptions = [
    { id: 'luggage', quantity: 3, price: 4 },
    { id: 'unknown', quantity: 1, price: 2 },
  ];
  const { firebase, piano, adjust } = track('saleOptionInboundTravel', 'add', { addedOptions });

  expect(firebase).toEqual([
    'add_to_cart',
    {
      items: [
        expect.objectContaining({ item_id: 'train-4402|3_1|luggage', quantity: 3, price: 4 }),
        { quantity: 1, price: 2 },
      ],
    },
  ]);
  expect(piano).toMatchObject([
    { data: { cart_id: 'sale', product_brand: 'zenta_plus' } },
    { data: { cart_id: 'sale' } },
  ]);
  expect(adjust).toMatchObject([
    { token: settings.ADJUST_TOKEN_ADD_TO_CART },
    { token: settings.ADJUST_TOKEN_VALIDATE_LUGGAGE_OPTION },
  ]);
});

it('reports an empty cart when no ticket is chosen', () => {
  expect(track('saleOptionOutboundTravel', 'addTicket')).toMatchObject({
    firebase: ['add_to_cart', { items: [], item_list_id: 'outbound-option' }],
    adjust: [{ token: settings.ADJUST_TOKEN_ADD_TO_CART }],
  });
});

it('reports a purchase with its vouchers and its revenue', () => {
  const { firebase, piano, adjust } = track('saleConfirmation', 'purchase');

  expect(firebase).toMatchObject([
    'purchase',
    {
      transaction_id: 'A1BC23|1_3|3_1',
      value: 51,
      coupon: 'A5|B2',
      discount_value: 15,
      tax: '',
      items: [{ price: 29, coupon: 'A5|B2' }, expect.not.objectContaining({ coupon: 'A5|B2' })],
    },
  ]);
  expect(piano).toMatchObject([
    { name: 'transaction.confirmation', data: { transaction_promocode: 'A5|B2' } },
    { name: 'transaction_all' },
    { data: { product_pricetaxincluded: 30.5, cart_turnovertaxincluded: 50 } },
    { data: { product_pricetaxincluded: 5 } },
  ]);
  expect(adjust).toMatchObject([
    { parameters: { encryptedBookingNumber: 'hash', train_type: 'TC' } },
    { revenue: { amount: 51, currency: 'EUR' } },
  ]);
});

it('takes an after-sale purchase from the after-sale cart', () => {
  expect(track('afterSaleConfirmation', 'purchase').piano[0]).toMatchObject({
    data: { cart_id: 'after', transaction_id: 'af|A1BC23|1_3|3_1' },
  });
});
