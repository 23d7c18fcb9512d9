import type { APITypes } from '@zenta/core';
import { first, sum } from '../frame/lists';
import type { Call } from '../frame/operation';
import type { World } from '../frame/world';
import { fareOf, isChild, type Traveller } from '../railway/fares';
import { traitsOf } from '../railway/traits';
import type { Ride } from '../railway/trips';
import { familyOn, packageOf, type Demand, type Offer } from '../search/offers';
import { buyerOf, openOfferFor, waitingListOf } from './market';
import { refuseSeatGone } from './refusals';

export const findMatch = ({ state, now }: World, id: string) => {
  const match = state.matches.get(id);
  return match && match.ride.departure > now ? match : undefined;
};

/**
 * A match from a mail needs its token. Whoever knows the match keeps it until the payment, also when
 * the response to their reservation was lost.
 */
export function openMatch(world: World, asked: { matchingId: string; token?: string }) {
  const match = findMatch(world, asked.matchingId);
  if (!match || match.token !== asked.token) return refuseSeatGone();

  const booking = buyerOf(world, match);
  return booking && !booking.holdEnd ? refuseSeatGone() : match;
}

/** Seats are resold without pets and babies. */
export const resaleDemand = (demand: Demand, passengers: Traveller[]): Demand => ({
  ...demand,
  party: { passengers, nbAnimal: 0, nbBabies: 0 },
});

/** At the train's usual price, though the train is full. */
export function resalePackage(world: World, ride: Ride, demand: Demand) {
  const usual = packageOf(world, [ride], familyOn(world, ride, 'NEXT'), demand);
  return { ...usual, isFull: false, seatsLeft: Infinity };
}

export function resalePrices(world: World, ride: Ride, demand: Demand) {
  const { passengers } = demand.party;
  const { price: total, rides } = resalePackage(world, ride, resaleDemand(demand, passengers));
  const children = sum(passengers.filter(isChild), child =>
    fareOf(child, passengers, first(rides).adultFare),
  );
  return { adults: total - children, children, total };
}

export const NO_RESALE: APITypes.Service['vedereviro'] = {
  canVedereviro: false,
  canVedereviroDirect: false,
  scoreMessage: null,
  waitingSlot: null,
  vedereviroPrices: null,
};

export const hasResale = (world: World, { trip, state }: Offer) =>
  state === 'full' && trip.length === 1 && !traitsOf(world, first(trip)).hasNoResale;

/** What a buyer can do about a full train. */
export function resaleRecord(call: Call, offer: Offer, demand: Demand, email = '') {
  if (!hasResale(call, offer)) return NO_RESALE;

  const ride = first(offer.trip);
  const { passengers } = demand.party;
  const list = waitingListOf(call, ride);
  const isDirect = !!(
    traitsOf(call, ride).standingOffer ?? openOfferFor(call, { ride, passengers })
  );
  const hasGoodChances = !isDirect && list.length < 2;

  return {
    canVedereviro: true,
    canVedereviroDirect: isDirect,
    scoreMessage: hasGoodChances
      ? call.t("Vous avez de bonnes chances d'obtenir une place", 'Your chances of a seat are good')
      : null,
    waitingSlot: list.includes(email) ? list.indexOf(email) + 1 : null,
    vedereviroPrices: resalePrices(call, ride, demand),
  };
}
