import { cartsOf, isPlus, legsOf, type Booking } from '../bookings/booking';
import { first, last, lowest, range } from '../frame/lists';
import { refuse } from '../frame/refusal';
import type { World } from '../frame/world';
import { chance } from '../railway/chance';
import { traitsOf } from '../railway/traits';
import type { Ride } from '../railway/trips';
import { keyOfSeat, SEATS, type Seat } from './carriages';

/** By train, the seats that bookings hold and those of them that are in "PLUS". */
export type Occupancy = Map<string, { seats: Set<string>; plusSeats: Set<string> }>;

/** The other seats were sold elsewhere. */
const SHARE_FOR_SALE = 0.4;

/** A pending change holds its new seats beside the firm ones. */
export function occupancyOf({ state }: World, except?: Booking): Occupancy {
  const occupancy: Occupancy = new Map();
  const others = [...state.bookings.values()].filter(({ number }) => number !== except?.number);

  for (const leg of others.flatMap(cartsOf).flatMap(legsOf)) {
    const { ride, places } = leg;
    const held = occupancy.get(ride.id) ?? { seats: new Set(), plusSeats: new Set() };
    occupancy.set(ride.id, held);
    for (const key of places.map(keyOfSeat)) {
      held.seats.add(key);
      if (isPlus(leg)) held.plusSeats.add(key);
    }
  }
  return occupancy;
}

const usualCapacity = ({ speed }: Ride) => Math.round(SEATS[speed].length * SHARE_FOR_SALE);

/** For those who have a seat already, also on a train that is full. */
export const plusSeatsLeft = (world: World, ride: Ride, occupancy: Occupancy) =>
  (traitsOf(world, ride).plusCapacity ?? Infinity) - (occupancy.get(ride.id)?.plusSeats.size ?? 0);

export function seatsLeft(world: World, ride: Ride, occupancy: Occupancy, inPlus = false) {
  const { capacity = usualCapacity(ride), takenMeanwhile } = traitsOf(world, ride);
  const left = capacity - (occupancy.get(ride.id)?.seats.size ?? 0) - (takenMeanwhile?.length ?? 0);
  return Math.max(0, inPlus ? Math.min(left, plusSeatsLeft(world, ride, occupancy)) : left);
}

/** By carriage, then by number. A seller from elsewhere has seats beyond the train's capacity. */
export function freeSeats(world: World, ride: Ride, occupancy: Occupancy, isElsewhere = false) {
  const { capacity = usualCapacity(ride), takenMeanwhile = [] } = traitsOf(world, ride);
  const drawn = SEATS[ride.speed]
    .map(seat => ({ seat, lot: chance(world.settings.seed, `${ride.id} ${keyOfSeat(seat)}`) }))
    .sort((one, other) => one.lot - other.lot)
    .map(({ seat }) => seat);
  const pool = new Set(isElsewhere ? drawn.slice(capacity) : drawn.slice(0, capacity));
  const taken = new Set([...(occupancy.get(ride.id)?.seats ?? []), ...takenMeanwhile]);

  return SEATS[ride.speed].filter(seat => pool.has(seat) && !taken.has(keyOfSeat(seat)));
}

const distance = (one: Seat, other: Seat) =>
  Math.abs((one.carriage - other.carriage) * 1000 + Number(one.number) - Number(other.number));

export const refuseFullTrain = () => refuse(409, 'No seat is left on this train');

/** As close together as possible, and of the most basic type while there are enough of those. */
export function pickSeats(free: ReturnType<typeof freeSeats>, count: number): Seat[] {
  const plain = free.filter(({ type }) => type === 'FR_STANDARD');
  const seats = plain.length >= count ? plain : free;
  const rows = range(seats.length - count + 1).map(start => seats.slice(start, start + count));
  const closest = lowest(rows, row => distance(first(row), last(row))) ?? refuseFullTrain();
  return closest.map(({ carriage, number }) => ({ carriage, number }));
}

export function separationOf(seats: Seat[]) {
  if (seats.some(({ carriage }) => carriage !== first(seats).carriage)) return 'DIFFERENT_CAR';
  const isSpread = seats.some(seat => distance(seat, first(seats)) > 2 * seats.length);
  return isSpread ? 'SAME_CAR' : null;
}
