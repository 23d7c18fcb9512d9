/*
 * Offers and adds extras: options, the PLUS upgrade and assistance. The product search reads the
 * current cart and the rules and changes nothing itself, while options and upgrades are written to
 * the pending change. Assistance skips that stage and goes straight to the carts of the booking.
 */
import type { APITypes } from '@zenta/core';
import { cartsOf, currentCart, DIRECTIONS, touch, type Booking } from '../bookings/booking';
import { journeyIn } from '../bookings/journeys';
import {
  changeOptions,
  offeredProducts,
  offeredSeatMaps,
  optionChanges,
} from '../bookings/options';
import {
  direction,
  echoed,
  flag,
  listBetween,
  listOf,
  optional,
  record,
  single,
  text,
  withDefault,
} from '../frame/input';
import type { Call } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { familyName, familyTagline } from '../railway/families';
import { isAdult, PLUS_PRICE } from '../railway/fares';
import { checkAllowed, pendingChange, upgrade } from './changes';
import { journeyRules, upgradableLegs } from './rules';

export function searchProducts(call: Call, booking: Booking): APITypes.ProductSearchResponse {
  const asked = call.body({
    direction,
    segments: echoed,
    passengers: echoed,
    isUpgradable: optional(flag),
  });
  const cart = currentCart(booking);
  const journey = journeyIn(cart, asked.direction);
  const { canUpgrade, canChangeSeat } = journeyRules(call, booking, asked.direction);
  const name = familyName(call, 'PLUS');
  // quantity counts adults only, while the price grows with the legs that can be upgraded: two
  // such legs cost twice PLUS_PRICE.
  const optionUpgrade = {
    optionName: 'upgrade',
    productCode: 'ADD_PLUS_GLOB',
    name,
    shortname: name,
    description: familyTagline(call, 'PLUS'),
    quantity: cart.passengers.filter(isAdult).length,
    minQuantity: 0,
    price: PLUS_PRICE * upgradableLegs(journey).length,
  };

  // A missing isUpgradable counts as a yes; only an explicit false hides an upgrade that the rules
  // allow.
  return {
    options: offeredProducts(call, cart.passengers, journey.options),
    optionUpgrade: canUpgrade && asked.isUpgradable !== false ? optionUpgrade : null,
    ...offeredSeatMaps(call, journey.legs, cart.passengers, canChangeSeat),
  };
}

export function addOptions(call: Call, booking: Booking) {
  const wanted = call.body({ direction, options: optionChanges, upgrade: optional(flag) });
  const { canAddOption } = journeyRules(call, booking, wanted.direction);
  checkAllowed(canAddOption);

  const { cart } = pendingChange(call, booking);
  const journey = journeyIn(cart, wanted.direction);
  changeOptions(journey, wanted.options, cart.passengers);
  // The traveller may come back to the form and send it again.
  const isUpgrading = journey.legs.some(leg => leg.isUpgrading);
  // upgrade checks canUpgrade, which asks for more than canAddOption, so it can still refuse here.
  // Its own call to pendingChange picks up the change made above.
  if (wanted.upgrade && !isUpgrading) upgrade(call, booking, wanted.direction);
}

export function upgradeService(call: Call, booking: Booking) {
  const { services } = call.body({ services: single(record({ id: text })), passengers: echoed });
  // One id may join several trains: 'a|b' stands for a and b. A single match is enough to pick the
  // direction, and the order of DIRECTIONS decides if both have one.
  const trainIds = services.id.split('|');
  const way = DIRECTIONS.find(each =>
    currentCart(booking)[each]?.legs.some(({ ride }) => trainIds.includes(ride.id)),
  );
  // Works on the whole direction, not just on the named trains: each of its legs that can be
  // upgraded is.
  upgrade(call, booking, way ?? refuse(404, 'The booking has no such train'));
}

/** Free, and so firm at once. */
export function addAssistances(call: Call, booking: Booking) {
  // A missing list means that nobody needs assistance, which clears an earlier request.
  const assistances = withDefault(listOf(record({ passengerId: text })), []);
  const { services } = call.body({
    services: listBetween(1, 2, record({ direction, assistances })),
  });

  for (const service of services) {
    checkAllowed(journeyRules(call, booking, service.direction).isOpen);
    const assisted = service.assistances.map(({ passengerId }) => passengerId);
    // Checked against the firm cart, so a passenger who exists only in a pending change is
    // refused.
    if (!assisted.every(id => booking.cart.passengers.some(passenger => passenger.id === id)))
      refuse(400, 'The booking has no such passenger');
    // Goes through cartsOf rather than one cart, so that the copies agree on who is assisted. The
    // list replaces the earlier one, and an empty list is stored as undefined.
    for (const cart of cartsOf(booking))
      journeyIn(cart, service.direction).assisted = assisted.length > 0 ? assisted : undefined;
  }
  touch(call, booking);
}
