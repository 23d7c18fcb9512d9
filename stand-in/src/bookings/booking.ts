import type { APITypes } from '@zenta/core';
import { first, last } from '../frame/lists';
import type { Language } from '../frame/operation';
import type { World } from '../frame/world';
import type { Ride } from '../railway/trips';
import type { Seat } from '../seats/carriages';
import type { SeatChoice } from '../seats/seatTypes';

type Direction = APITypes.Direction;

export type OptionName = 'flex' | 'flexChild' | 'luggage' | 'pram' | 'bike' | 'bike_hook';

export interface Place extends Seat {
  passengerId: string;
  /** Unset when the server chose the seat. */
  choice?: SeatChoice;
}

/** A booked ride. */
export interface Leg {
  ride: Ride;
  family: APITypes.Family;
  /** As it was on the day of the purchase. */
  adultFare: number;
  places: Place[];
  /** Already paid as "PLUS", and renamed once the change is firm. */
  isUpgrading?: boolean;
  isCancelled?: boolean;
}

/** One direction. */
export interface Journey {
  legs: Leg[];
  nbAnimal: number;
  options: Partial<Record<OptionName, number>>;
  /** The passengers who get help in the stations. */
  assisted?: string[];
  isResold?: boolean;
}

/** All that a change after the sale may touch. */
export interface Cart {
  customer: APITypes.Customer | null;
  passengers: APITypes.Passenger[];
  nbAnimal: number;
  nbBabies: number;
  outbound: Journey;
  inbound?: Journey;
  /** Held for what is still to pay. */
  voucherCodes: string[];
}

export interface Change {
  cart: Cart;
  owner: string;
  end: number;
  /** The fee of each journey that is exchanged. */
  exchanges: Partial<Record<Direction, number>>;
}

/** What has happened to the outbound journey, and so what the traveller may do about it. */
export type Disruption = 'newTimes' | 'newTimesAndFull' | 'skippedStop' | 'refund' | 'newDay';

export type Redeemed = APITypes.BookingRecord['vouchers'][number];

export interface Booking {
  number: string;
  createdAt: number;
  modifiedAt: number;
  /** The language of its mails. */
  language: Language;
  cart: Cart;
  isFirm: boolean;
  /** Only while it is provisional. */
  holdEnd?: number;
  change?: Change;
  /**
   * The bank has not responded yet. Without an end time it never will, and another payment is
   * needed.
   */
  pendingPayment?: { end?: number };
  /** Who paid or confirmed the sale. */
  buyer?: string;
  redeemed: Redeemed[];
  /** Money and vouchers taken and not given back: the most that can be refunded. */
  paid: number;
  /** What customer care asks for. */
  careFee?: number;
  /** Until it is firm, for seats that come from the resale. */
  matchId?: string;
  optins?: APITypes.Optins;
  disruption?: Disruption;
  peculiarity?: 'openDay' | 'locked' | 'tooManyItems' | 'group';
}

export const DIRECTIONS: Direction[] = ['outbound', 'inbound'];

/** The pending copy, when there is one. */
export const currentCart = ({ cart, change }: Booking) => change?.cart ?? cart;
export const cartsOf = ({ cart, change }: Booking) => (change ? [cart, change.cart] : [cart]);

export const journeysOf = ({ outbound, inbound }: Cart) =>
  inbound ? [outbound, inbound] : [outbound];

export const runningLegs = ({ legs }: Journey) => legs.filter(leg => !leg.isCancelled);
export const legsOf = (cart: Cart) => journeysOf(cart).flatMap(runningLegs);

export const firstRide = ({ legs }: Journey) => first(legs).ride;
export const lastRide = ({ legs }: Journey) => last(legs).ride;

export const isCancelled = (journey: Journey) => runningLegs(journey).length === 0;
export const isPlus = ({ family, isUpgrading = false }: Leg) => family === 'PLUS' || isUpgrading;

export const isAhead = ({ now }: World, journey: Journey) =>
  !isCancelled(journey) && lastRide(journey).arrival > now;

export const travellersOn = ({ places }: Leg, { passengers }: Cart) =>
  passengers.filter(({ id }) => places.some(({ passengerId }) => passengerId === id));

export const hasContact = ({ cart }: Booking, email: string | undefined) =>
  cart.customer !== null && cart.customer.email.toLowerCase() === email?.trim().toLowerCase();

/**
 * Devices detect changes by this time, which is sent in seconds, so it must increase with every
 * change.
 */
export function touch({ now }: World, booking: Booking) {
  booking.modifiedAt = Math.max(now, booking.modifiedAt + 1000);
}
