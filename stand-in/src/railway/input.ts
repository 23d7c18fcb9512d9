import {
  anyRecord,
  day,
  instant,
  integer,
  listOf,
  oneOf,
  optional,
  orEmpty,
  record,
  text,
  where,
  withDefault,
  type Check,
} from '../frame/input';
import { refuse } from '../frame/refusal';
import type { World } from '../frame/world';
import { FAMILIES } from './families';
import type { Traveller } from './fares';
import { first } from './lists';
import { isStation } from './network';
import { findRide } from './trips';

export const MAX_PASSENGERS = 9;

export const stationCode = where(text, 'the code of a station', isStation);
export const station = record({ UICStationCode: stationCode });
export const family = oneOf(...FAMILIES);

export const time: Check<number> = (value, name) => Date.parse(instant(value, name));

export const listBetween = <Item>(least: number, most: number, item: Check<Item>) =>
  where(
    listOf(item),
    `a list of ${least} to ${most}`,
    ({ length }) => length >= least && length <= most,
  );

/** A list with one item, as that item. */
export const single =
  <Item>(item: Check<Item>): Check<Item> =>
  (value, name) =>
    first(listBetween(1, 1, item)(value, name));

/** Missing, null and "" all give null. */
export const orNull =
  <Value>(base: Check<Value>): Check<Value | null> =>
  (value, name) =>
    orEmpty(base)(value, name) ?? null;

const traveller: Check<Traveller> = record({
  type: oneOf('A', 'C'),
  disabilityType: orNull(oneOf('WH', 'DCH', 'ACC', 'NH')),
  discountCards: withDefault(
    listOf(
      record({ code: withDefault(text, ''), serialNumber: optional(text) } satisfies Record<
        keyof Traveller['discountCards'][number],
        unknown
      >),
    ),
    [],
  ),
});

export const travellers = listBetween(1, MAX_PASSENGERS, traveller);
export const companions = withDefault(integer(0, MAX_PASSENGERS), 0);
export const partyFields = { passengers: travellers, nbAnimal: companions, nbBabies: companions };

/** A list that the app sends back as it got it. Its shape is checked, and the booking is believed. */
export const echoed = listOf(anyRecord);

/** "6103-2026-05-01" */
export const trainId: Check<{ number: string; day: string }> = (value, name) => {
  const id = text(value, name);
  return { number: id.slice(0, 4), day: day(id.slice(5), `The end of ${name}`) };
};

export const rideOf = (world: World, number: string, date: string, from: string, to: string) =>
  findRide(world, number, date, from, to) ??
  refuse(404, `No train ${number} runs between these stations on ${date}`);
