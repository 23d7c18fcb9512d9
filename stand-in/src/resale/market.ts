import type { APITypes } from '@zenta/core';
import { cartsOf, touch, type Booking } from '../bookings/booking';
import { cancelTrains } from '../bookings/cancellation';
import { first } from '../frame/lists';
import { sendMail } from '../frame/mails';
import type { Call, Language } from '../frame/operation';
import { invent, type World } from '../frame/world';
import type { Traveller } from '../railway/fares';
import { traitsOf } from '../railway/traits';
import type { Ride } from '../railway/trips';
import { keyOfSeat, type Seat } from '../seats/carriages';
import { freeSeats, occupancyOf, pickSeats } from '../seats/occupancy';
import { refuseResale } from './refusals';

/** The seats of one direction of a booking, which has one train. */
export interface SellerOffer {
  bookingNumber: string;
  direction: APITypes.Direction;
  ride: Ride;
  seats: Seat[];
}

export interface Waiter {
  email: string;
  language: Language;
  ride: Ride;
  passengers: Traveller[];
}

/** Seats that are reserved for one buyer. */
export interface Match {
  id: string;
  /** From the link in the mail. A direct offer has none. */
  token?: string;
  ride: Ride;
  passengers: Traveller[];
  seats: Seat[];
  /** Unset when the seller has no booking on this server. */
  seller?: SellerOffer;
  /** From when the buyer looks at the offer, until a booking holds the seats. */
  end?: number;
}

const SELLER_SHARE = 0.8;

const isSameRide = (one: Ride, other: Ride) =>
  one.id === other.id && one.from === other.from && one.to === other.to;

const isOf =
  (bookingNumber: string, direction: APITypes.Direction) => (offer: SellerOffer | undefined) =>
    offer?.bookingNumber === bookingNumber && offer.direction === direction;

const matchOf = ({ state }: World, { bookingNumber, direction }: SellerOffer) =>
  [...state.matches.values()].find(({ seller }) => isOf(bookingNumber, direction)(seller));

const suits = (offer: SellerOffer, { ride, passengers }: Pick<Match, 'ride' | 'passengers'>) =>
  isSameRide(offer.ride, ride) && offer.seats.length >= passengers.length;

const openOffers = (world: World) =>
  world.state.sellerOffers.filter(
    offer => offer.ride.departure > world.now && !matchOf(world, offer),
  );

export const openOfferFor = (world: World, wish: Pick<Match, 'ride' | 'passengers'>) =>
  openOffers(world).find(offer => suits(offer, wish));

export const isOnOffer = ({ state }: World, { number }: Booking, direction: APITypes.Direction) =>
  state.sellerOffers.some(isOf(number, direction));

export const buyerOf = ({ state }: World, { id }: Match) =>
  [...state.bookings.values()].find(({ matchId }) => matchId === id);

/** The seller has withdrawn the seats that this booking was to get. */
export const hasLostItsSeats = ({ state }: World, { matchId }: Booking) =>
  matchId !== undefined && !state.matches.has(matchId);

/** The e-mails, in the order of their rank. */
export const waitingListOf = (world: World, ride: Ride) => [
  ...(traitsOf(world, ride).waiting ?? []),
  ...world.state.waiters.filter(waiter => waiter.ride.id === ride.id).map(({ email }) => email),
];

function seatsFromElsewhere(world: World, ride: Ride, count: number) {
  const promised = [...world.state.matches.values()]
    .filter(match => match.ride.id === ride.id)
    .flatMap(({ seats }) => seats);
  const free = freeSeats(world, ride, occupancyOf(world), true).filter(
    seat => !promised.some(each => keyOfSeat(each) === keyOfSeat(seat)),
  );
  return pickSeats(free, count);
}

export function addMatch(world: World, terms: Omit<Match, 'seats'>) {
  const { id, ride, passengers, seller } = terms;
  const count = passengers.length;
  const match = {
    ...terms,
    seats: seller?.seats.slice(0, count) ?? seatsFromElsewhere(world, ride, count),
  };
  world.state.matches.set(id, match);
  return match;
}

/** Each open offer goes to the first person waiting for such seats, who then leaves the list. */
export function proposeOffers(world: World) {
  const { state } = world;
  for (const seller of openOffers(world)) {
    const waiter = state.waiters.find(each => suits(seller, each));
    if (!waiter) continue;

    const { ride, passengers } = waiter;
    const [id, token] = [invent(world, 12), invent(world, 20)];
    addMatch(world, { id, token, ride, passengers, seller });
    state.waiters = state.waiters.filter(each => each !== waiter);
    sendMail(world, waiter, {
      subject: [
        `Une place s'est libérée dans le ${ride.number}`,
        `A seat is free on ${ride.number}`,
      ],
      path: '/sale/vedereviro/match',
      query: { matching_id: id, token },
    });
  }
}

export function freeMatch(world: World, id: string) {
  world.state.matches.delete(id);
  proposeOffers(world);
}

export function freeLapsedMatches(world: World) {
  for (const { id, end = Infinity } of world.state.matches.values())
    if (end <= world.now) freeMatch(world, id);
}

function removeOffer(world: World, offer: SellerOffer) {
  const { state } = world;
  const isThis = isOf(offer.bookingNumber, offer.direction);
  state.sellerOffers = state.sellerOffers.filter(each => !isThis(each));
  for (const { id, seller } of state.matches.values()) if (isThis(seller)) state.matches.delete(id);
}

export function offerSeats(world: World, booking: Booking, direction: APITypes.Direction) {
  const { ride, places } = first(booking.cart[direction]?.legs ?? []);
  const seats = places.map(({ carriage, number }) => ({ carriage, number }));
  world.state.sellerOffers.push({ bookingNumber: booking.number, direction, ride, seats });
  touch(world, booking);
}

export function withdrawOffer(call: Call, booking: Booking, direction: APITypes.Direction) {
  const offer = call.state.sellerOffers.find(isOf(booking.number, direction));
  if (!offer) return;

  const match = matchOf(call, offer);
  if (match && buyerOf(call, match)?.pendingPayment) refuseResale(call, 'Already sold');
  removeOffer(call, offer);
  touch(call, booking);
}

export function paySeller(world: World, booking: Booking, direction: APITypes.Direction) {
  const journeys = cartsOf(booking).flatMap(cart => cart[direction] ?? []);
  for (const journey of journeys) journey.isResold = true;
  const trainIds = first(journeys).legs.map(({ ride }) => ride.id);
  cancelTrains(world, booking, trainIds, SELLER_SHARE);
}

/** The buyer's booking has become firm. */
export function closeDeal(world: World, matchId: string) {
  const { matches, bookings } = world.state;
  const offer = matches.get(matchId)?.seller;
  matches.delete(matchId);
  if (!offer) return;

  removeOffer(world, offer);
  const seller = bookings.get(offer.bookingNumber);
  if (seller) paySeller(world, seller, offer.direction);
}
