import type { APITypes } from '@zenta/core';
import { dayOf, daysBetween } from '../frame/calendar';
import { first, lowest, sum } from '../frame/lists';
import type { World } from '../frame/world';
import { adultFareOf, includesDisability, priceOfRide, type Party } from '../railway/fares';
import { traitsOf } from '../railway/traits';
import { isClassic, tripsBetween, type Ride, type Trip } from '../railway/trips';
import { occupancyOf, seatsLeft, type Occupancy } from '../seats/occupancy';

type Day = APITypes.Day;
type Family = APITypes.Family;

export interface Wish {
  origin: string;
  destination: string;
  day: Day;
}

/** Who asks, and on which terms. */
export interface Demand {
  party: Party;
  today: Day;
  occupancy: Occupancy;
  adultFareOf(ride: Ride, trip: Trip): number;
}

export interface PricedRide {
  ride: Ride;
  family: Family;
  adultFare: number;
}

export interface Package {
  family: Family;
  rides: PricedRide[];
  originalPrice: number;
  price: number;
  seatsLeft: number;
  isFull: boolean;
}

export interface Offer {
  trip: Trip;
  /** "byPhone": it has a price, but only customer care can book it. */
  state: 'onSale' | 'byPhone' | 'full' | 'restricted' | 'notYetOnSale';
  packages: Package[];
  price: number | null;
}

/** Why a day has no offer: the name of the block that says so. */
export type Closure = 'NO_RESULTS' | 'OUT_OF_SALES' | 'KELM_UFR_VC' | 'GV_UFR_ACC';

export function demandOf(world: World, party: Party, pricedOn = dayOf(world.now)): Demand {
  return {
    party,
    today: dayOf(world.now),
    occupancy: occupancyOf(world),
    adultFareOf: ride => adultFareOf(world, ride, pricedOn),
  };
}

function familiesOf(world: World, trip: Trip): Family[] {
  if (trip.every(isClassic)) return ['KELM'];
  return ['NEXT', 'PLUS', ...trip.flatMap(ride => traitsOf(world, ride).extraFamily ?? [])];
}

export function familyOn(world: World, ride: Ride, family: Family): Family {
  if (traitsOf(world, ride).hasBenchesOnly) return 'BENCH';
  return isClassic(ride) ? 'KELM' : family;
}

export function packageOf(world: World, trip: Trip, family: Family, demand: Demand): Package {
  const { passengers, nbAnimal } = demand.party;
  const rides = trip.map(ride => ({
    ride,
    family: familyOn(world, ride, family),
    adultFare: demand.adultFareOf(ride, trip),
  }));
  const prices = rides.map(ride => priceOfRide(ride, passengers, nbAnimal));
  const originalPrice = sum(prices, each => each.originalPrice);
  const left = Math.min(
    ...rides.map(each => seatsLeft(world, each.ride, demand.occupancy, each.family === 'PLUS')),
  );

  return {
    family,
    rides,
    originalPrice,
    price: originalPrice - sum(prices, each => each.discount),
    seatsLeft: left,
    isFull: left < passengers.length,
  };
}

export const isNotYetOnSale = (world: World, ride: Ride, today: Day) =>
  traitsOf(world, ride).salesAlert !== undefined ||
  (isClassic(ride) && daysBetween(today, ride.day) > world.settings.classicDays);

export function offerOf(world: World, trip: Trip, demand: Demand): Offer {
  const closed = (state: Offer['state']) => ({ trip, state, packages: [], price: null });
  if (trip.some(ride => traitsOf(world, ride).isRestricted)) return closed('restricted');
  if (trip.some(ride => isNotYetOnSale(world, ride, demand.today))) return closed('notYetOnSale');

  const packages = familiesOf(world, trip).map(family => packageOf(world, trip, family, demand));
  const cheapest = lowest(
    packages.filter(({ isFull }) => !isFull),
    ({ price }) => price,
  );
  if (!cheapest) return closed('full');

  return trip.some(isClassic) && includesDisability(demand.party.passengers, 'DCH')
    ? { ...closed('byPhone'), price: cheapest.price }
    : { trip, state: 'onSale', packages, price: cheapest.price };
}

export function findOffers(
  world: World,
  { origin, destination, day }: Wish,
  demand: Demand,
): { offers: Offer[]; closure?: Closure } {
  const daysAhead = daysBetween(demand.today, day);
  if (daysAhead > world.settings.highSpeedDays) return { offers: [], closure: 'OUT_OF_SALES' };

  const trips = daysAhead < 0 ? [] : tripsBetween(world, origin, destination, day);
  const hasWheelchair = includesDisability(demand.party.passengers, 'WH');
  const accessible = hasWheelchair ? trips.filter(trip => !trip.some(isClassic)) : trips;
  if (hasWheelchair && trips.length > 0) {
    if (accessible.length === 0) return { offers: [], closure: 'KELM_UFR_VC' };
    // The stations need two days' notice.
    if (daysAhead < 2) return { offers: [], closure: 'GV_UFR_ACC' };
  }

  const toCome = accessible.filter(trip => first(trip).departure > world.now);
  return { offers: toCome.map(trip => offerOf(world, trip, demand)) };
}

export const lowestPrice = (priced: { price: number | null }[]) =>
  lowest(
    priced.flatMap(({ price }) => price ?? []),
    price => price,
  ) ?? null;
