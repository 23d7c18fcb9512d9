/*
 * Turns the services a customer picks into the passengers, legs and journeys of a cart. A chosen
 * service is looked up again among the current offers, so its price and availability come from the
 * server. The priced ride then gets its seats and becomes a leg. Passengers must have their ids
 * before that, because places point to them.
 */
import type { APITypes } from '@zenta/core';
import { day, listBetween, record, text, type Checked } from '../frame/input';
import { first } from '../frame/lists';
import { refuse } from '../frame/refusal';
import type { World } from '../frame/world';
import { isAdult, isChild, type Party, type Traveller } from '../railway/fares';
import { family, station } from '../railway/input';
import { idOfTrip } from '../railway/trips';
import { findOffers, type Demand, type Offer, type PricedRide } from '../search/offers';
import type { Seat } from '../seats/carriages';
import { freeSeats, pickSeats, refuseFullTrain, type Occupancy } from '../seats/occupancy';
import { firstRide, isCancelled, lastRide, type Cart, type Leg } from './booking';

/** Reads a service as the app sends it back. Its prices and times are ignored. */
export const serviceFields = {
  id: text,
  serviceDate: day,
  departureStation: station,
  arrivalStation: station,
  packages: listBetween(1, 9, record({ productFamilyId: family })),
};

type ChosenService = Checked<typeof serviceFields>;

export const blankPassenger = (traveller: Traveller, position: number): APITypes.Passenger => ({
  id: `passenger_${position}`,
  gender: null,
  firstName: '',
  lastName: '',
  birthDate: null,
  email: null,
  phoneNumber: null,
  communityCode: null,
  idDocument: null,
  idDocumentType: null,
  optinWhatsapp: false,
  protectPrivacy: null,
  ...traveller,
});

/**
 * Adults come first whatever the input order, and the ids follow: a child and then an adult give
 * passenger_1 to the adult and passenger_2 to the child.
 */
export const passengersOf = (travellers: Traveller[]) =>
  [...travellers.filter(isAdult), ...travellers.filter(isChild)].map((traveller, index) =>
    blankPassenger(traveller, index + 1),
  );

export function packageIn({ state, packages }: Offer, wanted: APITypes.Family) {
  // Tested before the general check, so that a full train gets its own refusal and not the 409
  // below.
  if (state === 'full') refuseFullTrain();
  if (state !== 'onSale') refuse(409, 'This train cannot be booked here');

  const chosen = packages.find(each => each.family === wanted) ?? refuse(400, 'No such package');
  // One package can be full while the train is still on sale.
  return chosen.isFull ? refuseFullTrain() : chosen;
}

export function chosenPackage(world: World, service: ChosenService, demand: Demand) {
  const wish = {
    origin: service.departureStation.UICStationCode,
    destination: service.arrivalStation.UICStationCode,
    day: service.serviceDate,
  };
  const offer =
    findOffers(world, wish, demand).offers.find(({ trip }) => idOfTrip(trip) === service.id) ??
    refuse(404, 'No such train is on sale');
  // Only the first package counts. The minimum of one in serviceFields ensures that there is one.
  return packageIn(offer, first(service.packages).productFamilyId);
}

/** One seat for each passenger, in their order. */
export const placesOf = (passengers: APITypes.Passenger[], seats: Seat[]) =>
  seats.flatMap(({ carriage, number }, index) => {
    // Seats and passengers are paired by index, and a surplus seat gives no place: three seats for
    // two passengers make two places.
    const passengerId = passengers[index]?.id;
    return passengerId ? { carriage, number, passengerId } : [];
  });

export function seatedLeg(
  world: World,
  priced: PricedRide,
  passengers: APITypes.Passenger[],
  occupancy: Occupancy,
): Leg {
  const seats = pickSeats(freeSeats(world, priced.ride, occupancy), passengers.length);
  return { ...priced, places: placesOf(passengers, seats) };
}

export const journeyOf = (legs: Leg[], { nbAnimal }: Party) => ({ legs, nbAnimal, options: {} });

export const journeyIn = (cart: Cart, direction: APITypes.Direction) =>
  cart[direction] ?? refuse(404, `The booking has no ${direction} journey`);

export function checkOrder({ outbound, inbound }: Cart) {
  // A cancelled direction no longer restricts the other.
  if (!inbound || isCancelled(outbound) || isCancelled(inbound)) return;
  // Equal times are refused too: an arrival at 10:00 rules out a departure at 10:00.
  if (firstRide(inbound).departure <= lastRide(outbound).arrival)
    refuse(409, 'The inbound journey leaves before the outbound one arrives');
}
