/*
 * Decides what may still be done with a booking, as flags that other modules check before they act
 * or show a choice. The rules for a journey build on those for the whole booking and add its own
 * state: whether it is ahead, on resale, or has legs to upgrade. Nothing is stored, so the flags
 * must be asked for again after a change.
 */
import type { APITypes } from '@zenta/core';
import {
  currentCart,
  firstRide,
  isAhead,
  isPlus,
  journeysOf,
  runningLegs,
  type Booking,
  type Journey,
} from '../bookings/booking';
import { journeyIn } from '../bookings/journeys';
import type { World } from '../frame/world';
import { includesDisability } from '../railway/fares';
import { traitsOf } from '../railway/traits';
import { isOnOffer } from '../resale/market';
import { occupancyOf, seatsLeft } from '../seats/occupancy';
import { hasSeatMap } from '../seats/seatTypes';

export const upgradableLegs = (journey: Journey) =>
  runningLegs(journey).filter(leg => leg.family === 'NEXT' && !isPlus(leg));

export function bookingRules(world: World, booking: Booking) {
  const { isFirm, pendingPayment, peculiarity, cart } = booking;
  // One journey still ahead is enough here, so a return trip can be modified after its outbound
  // part; isOpen then narrows this to a direction.
  const canModify =
    isFirm &&
    !pendingPayment &&
    peculiarity !== 'locked' &&
    journeysOf(cart).some(journey => isAhead(world, journey));
  const canAddItems = canModify && peculiarity !== 'tooManyItems';

  return {
    canModify,
    canAddItems,
    canAddChildren: canAddItems && !includesDisability(cart.passengers, 'WH'),
  };
}

/** Seats go on the resale for one direct train that is full and has not left. */
function isWanted(world: World, journey: Journey) {
  // All four conditions must hold; a single free seat on the train is enough to rule out a resale.
  const ride = firstRide(journey);
  return (
    journey.legs.length === 1 &&
    ride.departure > world.now &&
    !traitsOf(world, ride).hasNoResale &&
    seatsLeft(world, ride, occupancyOf(world)) === 0
  );
}

export function journeyRules(world: World, booking: Booking, direction: APITypes.Direction) {
  // The journey is read from the current cart, while bookingRules looks at the firm one.
  const cart = currentCart(booking);
  const journey = journeyIn(cart, direction);
  const { canModify, canAddItems } = bookingRules(world, booking);
  const isOpen = canModify && isAhead(world, journey);
  // A buyer must get the very seats that were offered.
  const isOffered = isOnOffer(world, booking, direction);

  // An offer on resale blocks upgrades and seat changes but not options. canResell stays true for
  // it even if the train has free seats again, as isWanted is then not asked.
  return {
    isOpen,
    isOffered,
    canAddOption: isOpen && canAddItems,
    canUpgrade: isOpen && canAddItems && !isOffered && upgradableLegs(journey).length > 0,
    canChangeSeat:
      isOpen &&
      !isOffered &&
      runningLegs(journey).some(leg => hasSeatMap(world, leg, cart.passengers)),
    canResell: isOpen && (isOffered || isWanted(world, journey)),
  };
}
