/*
 * Alters a sold booking after the sale: more or fewer travellers, an upgrade, or cancelled trains.
 * Upgrades and new passenger counts are checked against the rules, then applied to a copy of the
 * firm cart kept in booking.change, so the firm cart stays as it was while the change is pending.
 * Repeated calls build on that same copy. Cancelling takes another path: it drops the pending copy
 * and acts on the booking itself.
 */
import type { APITypes } from '@zenta/core';
import {
  DIRECTIONS,
  isAhead,
  isPlus,
  journeysOf,
  legsOf,
  runningLegs,
  type Booking,
  type Cart,
  type Change,
} from '../bookings/booking';
import { cancelTrains } from '../bookings/cancellation';
import { blankPassenger, journeyIn, placesOf } from '../bookings/journeys';
import { keepOptionsInBounds } from '../bookings/options';
import { ownerOf } from '../frame/bearers';
import { copy } from '../frame/copy';
import { integer, listBetween, text } from '../frame/input';
import { range } from '../frame/lists';
import type { Call } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { inSeconds } from '../frame/world';
import { isChild } from '../railway/fares';
import { MAX_PASSENGERS } from '../railway/input';
import { withdrawOffer } from '../resale/market';
import {
  freeSeats,
  occupancyOf,
  pickSeats,
  plusSeatsLeft,
  refuseFullTrain,
  seatsLeft,
} from '../seats/occupancy';
import { bookingRules, journeyRules, upgradableLegs } from './rules';

export function checkAllowed(isAllowed: boolean) {
  if (!isAllowed) refuse(409, 'The booking does not allow this change');
}

/**
 * Copied from the firm booking if there is none. Its hold is renewed, and the caller becomes its
 * owner.
 */
export function pendingChange(call: Call, booking: Booking): Change {
  checkAllowed(bookingRules(call, booking).canModify);
  const before = booking.change;
  // A fallback caller renews the hold without taking over the change: the earlier owner stays. If
  // there is no change yet, even that caller becomes the owner.
  const owner = before && call.caller.kind === 'fallback' ? before.owner : ownerOf(call.caller);
  const end = inSeconds(call, call.settings.afterSaleHoldSeconds);

  // owner and end come after the spread, so they replace the old values, while cart and exchanges
  // carry over from an earlier change.
  booking.change = { ...(before ?? { cart: copy(booking.cart), exchanges: {} }), owner, end };
  return booking.change;
}

/** A change whose payment is on its way can no longer be given up. */
export function dropChange(booking: Booking) {
  if (!booking.pendingPayment) delete booking.change;
}

export function upgrade(call: Call, booking: Booking, direction: APITypes.Direction) {
  checkAllowed(journeyRules(call, booking, direction).canUpgrade);
  const occupancy = occupancyOf(call, booking);

  for (const leg of upgradableLegs(journeyIn(pendingChange(call, booking).cart, direction))) {
    // A leg needs as many PLUS seats as it has places: with 3 places and 2 seats left, the upgrade
    // is refused.
    if (plusSeatsLeft(call, leg.ride, occupancy) < leg.places.length) refuseFullTrain();
    leg.isUpgrading = true;
  }
}

const difference = integer(-MAX_PASSENGERS, MAX_PASSENGERS);

/**
 * Gives back the count itself when it is in range, so that callers can assign the result.
 */
function counted(count: number, most = MAX_PASSENGERS) {
  return count >= 0 && count <= most
    ? count
    : refuse(400, `A count must stay between 0 and ${most}`);
}

function addChildren(call: Call, booking: Booking, cart: Cart, count: number) {
  // Both carts count, so that a child dropped from the pending cart does not leave its number to a
  // new one. If the firm cart goes up to position 3 and the pending one to 2, the next child takes
  // 4.
  const known = [...booking.cart.passengers, ...cart.passengers];
  const lastPosition = Math.max(...known.map(({ id }) => Number(id.split('_')[1])));
  const children = range(count).map(index =>
    blankPassenger(
      { type: 'C', disabilityType: null, discountCards: [] },
      lastPosition + index + 1,
    ),
  );
  const occupancy = occupancyOf(call);

  cart.passengers.push(...children);
  // Journeys that are no longer ahead and trains that no longer run get no new places.
  for (const leg of journeysAhead(call, cart).flatMap(runningLegs))
    leg.places.push(...placesOf(children, pickSeats(freeSeats(call, leg.ride, occupancy), count)));
}

function removeChildren(cart: Cart, count: number) {
  // The last children in the list leave first. count must be above zero, as slice(-0) would take
  // them all.
  const leaving = cart.passengers.filter(isChild).slice(-count);
  cart.passengers = cart.passengers.filter(passenger => !leaving.includes(passenger));
  // Refuses both a request for more children than there are and one that would leave no passenger
  // at all.
  if (leaving.length < count || cart.passengers.length === 0) refuse(400, 'Too few children');

  for (const leg of legsOf(cart))
    leg.places = leg.places.filter(place => !leaving.some(({ id }) => id === place.passengerId));
}

const journeysAhead = (call: Call, cart: Cart) =>
  journeysOf(cart).filter(journey => isAhead(call, journey));

export function changePassengers(call: Call, booking: Booking) {
  const { nbChildren, nbBabies, nbAnimals } = call.body({
    nbChildren: difference,
    nbBabies: difference,
    nbAnimals: difference,
  });
  const { canAddItems, canAddChildren } = bookingRules(call, booking);
  // Only extra children need canAddChildren. Fewer children, and any change of babies or animals
  // alone, go by canAddItems.
  checkAllowed(nbChildren > 0 ? canAddChildren : canAddItems);

  const { cart } = pendingChange(call, booking);
  // Only the check matters here; the passenger list itself changes further down.
  counted(cart.passengers.length + nbChildren);
  cart.nbBabies = counted(cart.nbBabies + nbBabies);
  cart.nbAnimal = counted(cart.nbAnimal + nbAnimals);

  const occupancy = occupancyOf(call);
  // Math.max(1, ...) asks for one free seat even when only a baby or an animal joins. Two more
  // children with 1 seat left give 1 < 2, so the train counts as full.
  const isFull = journeysAhead(call, cart)
    .flatMap(runningLegs)
    .some(leg => seatsLeft(call, leg.ride, occupancy, isPlus(leg)) < Math.max(1, nbChildren));
  // A full train stops additions only: one child less and nothing added gives a maximum of 0,
  // which goes through.
  if (isFull && Math.max(nbChildren, nbBabies, nbAnimals) > 0) refuseFullTrain();

  if (nbChildren > 0) addChildren(call, booking, cart, nbChildren);
  if (nbChildren < 0) removeChildren(cart, -nbChildren);
  // Runs after the passengers have changed, because the options are bounded by the new list.
  for (const journey of journeysAhead(call, cart)) {
    journey.nbAnimal = cart.nbAnimal;
    keepOptionsInBounds(journey, cart.passengers);
  }
}

/** At once, and on the firm copy: a pending change ends with it. */
export function cancel(call: Call, booking: Booking) {
  const { segments } = call.body({ segments: listBetween(1, 6, text) });
  // With a payment on its way the change stays, and the isOpen check below then refuses the
  // cancellation.
  dropChange(booking);

  for (const id of segments) {
    const direction =
      DIRECTIONS.find(each =>
        booking.cart[each]?.legs.some(leg => leg.ride.id === id && !leg.isCancelled),
      ) ?? refuse(404, 'The booking has no such train to cancel');
    checkAllowed(journeyRules(call, booking, direction).isOpen);
    withdrawOffer(call, booking, direction);
  }
  // Reached only once each id has been matched to a train in an open journey, so one bad id means
  // that no train is cancelled.
  cancelTrains(call, booking, segments);
}
