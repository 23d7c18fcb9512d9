import type { APITypes } from '@zenta/core';
import { dayNumber, daysBetween } from '../frame/calendar';
import { sum } from '../frame/lists';
import type { Call } from '../frame/operation';
import type { World } from '../frame/world';
import { chance } from './chance';
import { kilometresBetween } from './network';
import { traitsOf } from './traits';
import { isClassic, type Ride } from './trips';

type Day = APITypes.Day;

/** What a price depends on. */
export type Traveller = Pick<APITypes.Passenger, 'type' | 'disabilityType' | 'discountCards'>;

export interface Party {
  passengers: Traveller[];
  nbAnimal: number;
  nbBabies: number;
}

/** Euros for each train. The app adds the first two by itself while it shows a cart. */
export const CHILD_FARE = 8;
export const PET_FARE = 10;
export const PLUS_PRICE = 12;

const SERVICE_CARDS = ['C01', 'C02'];

export const roundCents = (euros: number) => Math.round(euros * 100) / 100;

export const isAdult = ({ type }: Traveller) => type === 'A';
export const isChild = ({ type }: Traveller) => type === 'C';

export const includesDisability = (travellers: Traveller[], type: 'WH' | 'DCH') =>
  travellers.some(({ disabilityType }) => disabilityType === type);

export const isPromoDay = (day: Day) => dayNumber(day) % 10 === 0;

/** An adult's seat price, in whole euros from 9 to 99. All other fares derive from it. */
export function adultFareOf(world: World, ride: Ride, today: Day) {
  const { fare } = traitsOf(world, ride);
  if (fare !== undefined) return fare;

  const byDistance =
    (12 + kilometresBetween(ride.from, ride.to) / 20) * (isClassic(ride) ? 0.7 : 1);
  const urgency = 1 + 6 / (Math.max(0, daysBetween(today, ride.day)) + 10);
  const demand = 0.7 + 0.6 * chance(world.settings.seed, ride.id);
  const usual = Math.min(99, Math.max(12, byDistance * urgency * demand));
  return Math.round(isPromoDay(ride.day) ? usual * 0.8 : usual);
}

/** Before any discount. The companion of a disability card holder travels free. */
export function fareOf(traveller: Traveller, party: Traveller[], adultFare: number) {
  if (traveller.disabilityType === 'ACC' && includesDisability(party, 'DCH')) return 0;
  return isAdult(traveller) ? adultFare : CHILD_FARE;
}

/** What is left of the fare for the holder of a military or police card. */
export const paidFareOf = (traveller: Traveller, party: Traveller[], adultFare: number) =>
  fareOf(traveller, party, adultFare) *
  (traveller.discountCards.some(({ code }) => SERVICE_CARDS.includes(code)) ? 0.75 : 1);

export const packPriceOf = (family: APITypes.Family) => (family === 'PLUS' ? PLUS_PRICE : 0);

/** What some travellers and their pets pay for one train, in a search as in a booking. */
export function priceOfRide(
  { adultFare, family }: { adultFare: number; family: APITypes.Family },
  travellers: Traveller[],
  nbAnimal: number,
) {
  const fares = sum(travellers, each => fareOf(each, travellers, adultFare));
  const packs = travellers.filter(isAdult).length * packPriceOf(family);

  return {
    originalPrice: fares + packs + nbAnimal * PET_FARE,
    discount: fares - sum(travellers, each => paidFareOf(each, travellers, adultFare)),
  };
}

/** "12,50 €" or "€12,50": the app keeps the comma in English too. */
export function displayEuros({ t }: Call, euros: number) {
  const amount = euros.toFixed(2).replace('.00', '').replace('.', ',');
  return t(`${amount} €`, `€${amount}`);
}
