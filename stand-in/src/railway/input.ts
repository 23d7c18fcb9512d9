/*
 * Builds the checks that turn fields of a request into typed values for stations, travellers and
 * trains. Small checks are combined into larger ones, so a station's code or a traveller is
 * described once and reused in groups of fields. A train's id is split into number and day, and a
 * ride is looked up in the world or refused with 404.
 */
import {
  day,
  integer,
  listBetween,
  listOf,
  oneOf,
  optional,
  orNull,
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
import { isStation } from './network';
import { findRide } from './trips';

export const MAX_PASSENGERS = 9;

/**
 * A code that passes is in the network, so stationOf does not throw on it further on.
 */
export const stationCode = where(text, 'the code of a station', isStation);
export const station = record({ UICStationCode: stationCode });
export const pairFields = { origin: stationCode, destination: stationCode };
export const family = oneOf(...FAMILIES);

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

/** "6103-2026-05-01" */
export const trainId: Check<{ number: string; day: string }> = (value, name) => {
  // The cut is by position, so the number takes four characters and the day starts after the
  // hyphen: "6103" and "2026-05-01".
  const id = text(value, name);
  return { number: id.slice(0, 4), day: day(id.slice(5), `The end of ${name}`) };
};

export const rideOf = (world: World, number: string, date: string, from: string, to: string) =>
  findRide(world, number, date, from, to) ??
  refuse(404, `No train ${number} runs between these stations on ${date}`);
