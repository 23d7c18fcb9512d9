import type { BookingRecord, Direction, Family } from '#core/api/records';
import { network } from '#core/assets/network';
import type { CartInfos } from '#core/booking/cart/cartInfos';
import { paxParamsToPassengerTypes } from '#core/booking/passengers';
import type { Traveler } from '#core/booking/travelers';
import { Sale } from '.';
import {
  addOptions,
  checkOut,
  choosePackage,
  chooseSeats,
  EMAIL,
  fillInContacts,
  type Run,
  search,
  startSale,
  type Trip,
} from './testing/pricedSteps';

const { actions, selectors } = Sale;
const { codes } = network;

const adult: Traveler = { type: 'A' };
const child: Traveler = { type: 'C' };
const holderOf = (code: string): Traveler => ({
  type: 'A',
  discountCards: [{ code, serialNumber: '2061234567' }],
});

const direct = { from: codes.parisSud, to: codes.marseille };
const classicSpeed = { from: codes.parisOuest, to: codes.tours };
const twoTrains = { from: codes.parisSud, to: codes.madrid };
const twoSpeeds = { from: codes.melun, to: codes.marseille };

const trips: Record<string, Trip> = {
  'one adult': { ...direct, passengers: [adult], families: ['NEXT'] },
  'a family with a baby and pets, there and back': {
    ...direct,
    passengers: [adult, adult, child, child],
    nbAnimal: 2,
    nbBabies: 1,
    families: ['NEXT', 'PLUS'],
    options: { flex: 2, flexChild: 2, luggage: 3, pram: 1 },
    vouchers: { AVOIR10: 10, PROMO5: 5 },
  },
  'a soldier and a policeman, whose discounts leave cents': {
    ...classicSpeed,
    passengers: [holderOf('C01'), holderOf('C02'), holderOf('C01')],
    families: ['KELM', 'KELM'],
    options: { bike_hook: 2 },
    vouchers: { PROMO5: 5 },
  },
  'nine in comfort, on two trains each way': {
    ...twoTrains,
    passengers: [holderOf('C01'), holderOf('FAM01'), adult, adult, ...Array(5).fill(child)],
    nbAnimal: 3,
    families: ['PLUS', 'PLUS'],
    options: { luggage: 18, bike: 1 },
  },
  'a parent and a child on trains of two speeds': {
    ...twoSpeeds,
    passengers: [adult, child],
    nbAnimal: 1,
    families: ['NEXT', 'PLUS'],
  },
  'a couple in comfort, which the first of their trains does not have': {
    ...twoSpeeds,
    passengers: [adult, adult],
    families: ['PLUS'],
  },
  'the holder of a disability card, with a free accompanist': {
    ...direct,
    passengers: paxParamsToPassengerTypes({ adults: 2, wheelchairUser: 'A', disabilityCard: true }),
    families: ['PLUS'],
  },
  'somebody whose voucher pays for everything': {
    ...direct,
    passengers: [holderOf('C02')],
    families: ['NEXT'],
    options: { luggage: 1 },
    vouchers: { AVOIR500: 500 },
  },
};

const cents = (euros?: number | null) => Math.round((euros ?? 0) * 100);
const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** The sum of the cart lines of one direction, as a traveller would compute it. */
const sumOfLines = (cart: CartInfos) =>
  sum([
    ...Object.values(cart.passengersSummary).map(({ count, price }) => count * price),
    cart.passengers.adults.count * cart.segments[0]!.packPrice,
    ...cart.options.map(({ quantity, price }) => quantity * price!),
  ]);

/**
 * Expects the cart, its lines and the back end to agree on this amount, before the given voucher
 * value.
 */
async function expectToOwe({ ask, select }: Run, step: string, price: number, vouchers = 0) {
  const held = await ask<BookingRecord>('booking', { email: EMAIL });
  const { outbound, inbound, totalPrices } = select(selectors.cartRecapSelector);
  const carts = [outbound, inbound].filter(cart => cart !== undefined);
  const fullPrice = cents(totalPrices.outbound) + cents(totalPrices.inbound);
  const redeemed = cents(totalPrices.totalVouchers);
  const toPay = Math.max(0, cents(price) - cents(vouchers));

  expect({
    step,
    status: select(selectors.bookingStatusSelector),
    backEnd: cents(held.totalPriceToBePaid),
    total: cents(totalPrices.total),
    recapLines: fullPrice - cents(totalPrices.totalDiscount) - redeemed,
    cartLines: cents(sum(carts.map(sumOfLines))) - redeemed,
    journeys: carts.map(cart => cents(cart.totalPrice)),
    isPaymentRequired: select(selectors.bookingPaymentRequiredSelector),
  }).toEqual({
    step,
    status: 'success',
    backEnd: toPay,
    total: toPay,
    recapLines: toPay,
    cartLines: toPay,
    journeys: [held.outbound, held.inbound].flatMap(travel => (travel ? cents(travel.price) : [])),
    isPaymentRequired: toPay > 0,
  });
}

it.each(Object.entries(trips))('charges what it announced to %s', async (_, trip) => {
  const sale = startSale(trip);
  const [there, back] = trip.families;
  const journeys = Object.entries({ outbound: there, inbound: back }).filter(
    (journey): journey is [Direction, Family] => !!journey[1],
  );
  let price = 0;
  let vouchers = 0;

  await search(sale);
  for (const [direction, family] of journeys) {
    price += await choosePackage(sale, direction, family);
    await expectToOwe(sale, `${direction} package`, price);
    price += await addOptions(sale, direction);
    await expectToOwe(sale, `${direction} options`, price);
  }

  await fillInContacts(sale);
  await expectToOwe(sale, 'contacts', price);

  for (const [direction] of journeys) {
    for (const train of sale.select(selectors.cartInfosSelector(direction))!.segments.keys()) {
      price += await chooseSeats(sale, direction, train);
      await expectToOwe(sale, `${direction} seats of train ${train}`, price);
    }
  }

  for (const [code, worth] of Object.entries(trip.vouchers ?? {})) {
    sale.dispatch(actions.addBookingVoucher(code));
    await sale.settle();
    await expectToOwe(sale, code, price, (vouchers += worth));
  }

  const { totalPrices } = sale.select(selectors.cartRecapSelector);
  expect((await checkOut(sale)).error).toBeUndefined();
  expect(sale.select(selectors.isTicketAvailableSelector)).toBe(true);
  expect(sale.select(selectors.confirmationRecapSelector).totalPrices).toEqual({
    ...totalPrices,
    total: 0,
  });
});

it('deducts what the traveller removes again', async () => {
  const sale = startSale(trips['a family with a baby and pets, there and back']!);
  await search(sale);
  const there = await choosePackage(sale, 'outbound', 'NEXT');
  const options = await addOptions(sale, 'outbound');
  const back = await choosePackage(sale, 'inbound', 'PLUS');
  const whole = there + options + back;

  await sale.request(actions.submitBothDirectionOptions, [{ id: 'luggage', quantity: -1 }], []);
  await expectToOwe(sale, 'one bag less', whole - 5);

  sale.dispatch(actions.addBookingVoucher('AVOIR10'));
  await sale.settle();
  await sale.request(actions.revertTravels, 'inbound');
  await expectToOwe(sale, 'no return', there + options - 5, 10);
  expect(sale.select(selectors.cartRecapSelector).direction).toBe('outbound');

  await sale.request(actions.revertOptions, 'outbound');
  await expectToOwe(sale, 'no options', there, 10);

  sale.dispatch(actions.deleteBookingVoucher('AVOIR10'));
  await sale.settle();
  await expectToOwe(sale, 'no voucher', there);
});
