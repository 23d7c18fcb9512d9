// Every amount of a booking is worked out here, from what the booking holds. None is stored.
import type { APITypes } from '@zenta/core';
import { sum } from '../frame/lists';
import type { World } from '../frame/world';
import { priceOfRide, roundCents } from '../railway/fares';
import {
  currentCart,
  DIRECTIONS,
  isCancelled,
  isPlus,
  journeysOf,
  runningLegs,
  travellersOn,
  type Booking,
  type Cart,
  type Journey,
  type Redeemed,
} from './booking';
import { priceOfOptions } from './options';

const EXCHANGE_FEE = 12;
export const NAME_FEE = 10;

/** What is cancelled has been refunded, and counts no more. */
export function priceOfJourney(journey: Journey, cart: Cart) {
  const legs = runningLegs(journey);
  const rides = legs.map(leg => {
    const travellers = travellersOn(leg, cart);
    const priced = (family: APITypes.Family) =>
      priceOfRide({ ...leg, family }, travellers, journey.nbAnimal);
    const price = priced(isPlus(leg) ? 'PLUS' : leg.family);
    return { ...price, upgrade: price.originalPrice - priced(leg.family).originalPrice };
  });

  const discount = sum(rides, ride => ride.discount);
  const tickets = sum(rides, ride => ride.originalPrice) - discount;
  const options = isCancelled(journey) ? 0 : priceOfOptions(journey.options);
  const seats = sum(legs, ({ places }) => sum(places, ({ choice }) => choice?.price ?? 0));
  const price = tickets + options + seats;
  const upgrade = sum(rides, ride => ride.upgrade);
  return { price, originalPrice: price + discount, discount, tickets, options, seats, upgrade };
}

export const totalOf = (cart: Cart, amount: keyof ReturnType<typeof priceOfJourney> = 'price') =>
  sum(journeysOf(cart), journey => priceOfJourney(journey, cart)[amount]);

/** A more expensive journey is charged. A cheaper one is not refunded. */
export function differenceOf(booking: Booking, direction: APITypes.Direction) {
  const priceIn = (cart: Cart) => {
    const journey = cart[direction];
    return journey ? priceOfJourney(journey, cart).price : 0;
  };
  const difference = priceIn(currentCart(booking)) - priceIn(booking.cart);
  return { toPay: Math.max(0, difference), lost: Math.max(0, -difference) };
}

export const exchangeFeeOf = ({ options }: Journey) => (options.flex ? 0 : EXCHANGE_FEE);

export const isRenamingFree = ({ cart }: Booking) =>
  journeysOf(cart).every(journey => isCancelled(journey) || exchangeFeeOf(journey) === 0);

/** Filling in an empty name does not count as a name change. */
const isRenamed = (booking: Booking) =>
  booking.cart.passengers.some(before => {
    const after = currentCart(booking).passengers.find(({ id }) => id === before.id) ?? before;
    return (['firstName', 'lastName'] as const).some(
      name => before[name] !== '' && before[name] !== after[name],
    );
  });

export const feesOf = (booking: Booking) =>
  sum(DIRECTIONS, direction => booking.change?.exchanges[direction] ?? 0) +
  (isRenamed(booking) && !isRenamingFree(booking) ? NAME_FEE : 0) +
  (booking.careFee ?? 0);

/** What the next payment is for. Each voucher in turn takes as much of it as it can. */
export function billOf({ state }: World, booking: Booking) {
  let toPay = booking.isFirm
    ? sum(DIRECTIONS, direction => differenceOf(booking, direction).toPay) + feesOf(booking)
    : totalOf(booking.cart);

  const vouchers = currentCart(booking)
    .voucherCodes.flatMap(code => state.vouchers.get(code) ?? [])
    .map(({ code, type, remainingAmount }): Redeemed => {
      const amount = Math.min(remainingAmount, toPay);
      toPay = roundCents(toPay - amount);
      return { code, amount, type: type.toUpperCase() };
    });
  return { vouchers, toPay };
}

export const totalOfVouchers = (vouchers: Redeemed[]) =>
  roundCents(sum(vouchers, ({ amount }) => amount));
