/*
 * Holds the catalogue of extras, and derives quantities, prices and API records from it. A journey
 * stores just a quantity under each option name, while price, wording and limit are looked up
 * here. changeOptions cuts quantities to what the travellers allow, so keepOptionsInBounds has to
 * run again when the travellers change.
 */
import type { APITypes } from '@zenta/core';
import { integer, keyOf, listOf, record } from '../frame/input';
import { sum } from '../frame/lists';
import type { Call, Words } from '../frame/operation';
import type { World } from '../frame/world';
import { isAdult, isChild, type Traveller } from '../railway/fares';
import type { Ride } from '../railway/trips';
import { hasSeatMap } from '../seats/seatTypes';
import type { Journey, OptionName } from './booking';

interface Product {
  productCode: string;
  name: Words;
  description: Words;
  /** The unit price, for a whole journey. */
  price: number;
  /**
   * The largest quantity for one journey, worked out from its travellers and not from what the
   * train has left.
   */
  most(travellers: Traveller[]): number;
}

const FLEX: Words = [
  'Changez de train sans frais, autant de fois que vous voulez.',
  'Change trains without a fee, as often as you like.',
];

const PRODUCTS: Record<OptionName, Product> = {
  flex: {
    productCode: 'ADD_FLEX_GLOB',
    name: ['ZENTAFLEX', 'ZENTAFLEX'],
    description: FLEX,
    price: 9,
    most: travellers => travellers.filter(isAdult).length,
  },
  flexChild: {
    productCode: 'ADD_FLEXCHD_GLOB',
    name: ['ZENTAFLEX enfant', 'ZENTAFLEX child'],
    description: FLEX,
    price: 0,
    most: travellers => travellers.filter(isChild).length,
  },
  luggage: {
    productCode: 'ADD_BAG_GLOB',
    name: ['Bagage supplémentaire', 'Extra luggage'],
    description: ["Jusqu'à 30 kg et 2 m.", 'Up to 30 kg and 2 m.'],
    price: 5,
    most: ({ length }) => 2 * length,
  },
  pram: {
    productCode: 'ADD_PRAM_GLOB',
    name: ['Poussette', 'Pram'],
    description: ['Pliée pendant le voyage.', 'Folded during the journey.'],
    price: 0,
    // The same for any party, so the pram is offered even when the other limits are zero.
    most: () => 2,
  },
  bike: {
    productCode: 'ADD_BIKE_GLOB',
    name: ['Vélo sous housse', 'Bike in a bag'],
    description: ['Démonté, 120 × 90 cm au plus.', 'Taken apart, 120 × 90 cm at most.'],
    price: 5,
    most: ({ length }) => length,
  },
  bike_hook: {
    productCode: 'ADD_BIKEHOOK_GLOB',
    name: ['Vélo non démonté', 'Bike on a hook'],
    description: ['Un crochet lui est réservé.', 'A hook is kept for it.'],
    price: 10,
    // One traveller may have one hook, and four may have two.
    most: ({ length }) => Math.min(length, 2),
  },
};

/**
 * Prices and records go through this list. The type does not force it to be complete, as it does
 * for PRODUCTS, and an option missing here would be neither charged nor shown.
 */
const NAMES: OptionName[] = ['flex', 'flexChild', 'luggage', 'pram', 'bike', 'bike_hook'];

type Held = Journey['options'];

export const optionChanges = listOf(record({ optionName: keyOf(PRODUCTS), quantity: integer() }));

/** Never below zero, and never above what these travellers may hold. */
export function changeOptions(
  { options }: Journey,
  changes: ReturnType<typeof optionChanges>,
  travellers: Traveller[],
) {
  for (const { optionName, quantity } of changes) {
    // The quantity is a step from what is held, not a new total. Two travellers may hold 4 pieces
    // of luggage: from 3, a step of 4 gives 4, and a step of -5 gives 0. Excess is cut without an
    // error.
    const wanted = (options[optionName] ?? 0) + quantity;
    options[optionName] = Math.max(0, Math.min(wanted, PRODUCTS[optionName].most(travellers)));
  }
}

/**
 * A step of 0 leaves only the limits to act: when one of two adults goes, 2 flex become 1. Options
 * not held are set to 0, which the readers here treat like unset.
 */
export const keepOptionsInBounds = (journey: Journey, travellers: Traveller[]) =>
  changeOptions(
    journey,
    NAMES.map(optionName => ({ optionName, quantity: 0 })),
    travellers,
  );

/**
 * Counted once for the journey, however many trains it has: 2 flex and 1 luggage cost 2 × 9 + 5 =
 * 23.
 */
export const priceOfOptions = (held: Held) =>
  sum(NAMES, name => (held[name] ?? 0) * PRODUCTS[name].price);

function recordOf({ t }: Call, optionName: OptionName) {
  const { productCode, name, price } = PRODUCTS[optionName];
  return { optionName, productCode, name: t(...name), shortname: t(...name), price };
}

/** With `firm`, each also has the quantity that a pending change adds. */
export const optionRecords = (call: Call, held: Held, firm?: Held): APITypes.Option[] =>
  NAMES.flatMap(name => {
    const quantity = held[name];
    if (!quantity) return [];
    // With 3 held and 1 firm, addedProvisionalCount is 2. A reduction gives 0, and without `firm`
    // it stays undefined.
    return {
      ...recordOf(call, name),
      // In a cart the two kinds of flexibility differ by their `name` alone.
      optionName: name === 'flexChild' ? 'flex' : name,
      quantity,
      addedProvisionalCount: firm && Math.max(0, quantity - (firm[name] ?? 0)),
    };
  });

/**
 * Here `quantity` is the limit and `minQuantity` what is already held. Options with a limit of 0
 * drop out, such as flexChild without children.
 */
export const offeredProducts = (
  call: Call,
  travellers: Traveller[],
  held: Held = {},
): APITypes.OfferedProduct[] =>
  NAMES.map(name => ({
    ...recordOf(call, name),
    description: call.t(...PRODUCTS[name].description),
    quantity: PRODUCTS[name].most(travellers),
    minQuantity: held[name] ?? 0,
  })).filter(({ quantity }) => quantity > 0);

export function offeredSeatMaps(
  world: World,
  legs: { ride: Ride; family: APITypes.Family }[],
  travellers: Traveller[],
  isAllowed: boolean,
) {
  const seatmapsAvailable = Object.fromEntries(
    legs.map(leg => [leg.ride.id, isAllowed && hasSeatMap(world, leg, travellers)]),
  );
  // One train with a seat map is enough for the whole journey, and an empty list gives false.
  return { seatmapsAvailable, seatmapAvailable: Object.values(seatmapsAvailable).includes(true) };
}
