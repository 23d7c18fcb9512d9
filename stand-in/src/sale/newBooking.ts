import type { Booking, Leg } from '../bookings/booking';
import {
  checkOrder,
  chosenPackage,
  journeyOf,
  passengersOf,
  placesOf,
  seatedLeg,
  serviceFields,
} from '../bookings/journeys';
import { addBooking, joinAccount } from '../bookings/life';
import { dayOf, daysBetween } from '../frame/calendar';
import { echoed, listBetween, optional, orEmpty, record, single, text } from '../frame/input';
import { first } from '../frame/lists';
import type { Call } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { invent } from '../frame/world';
import type { Party } from '../railway/fares';
import { companions, family } from '../railway/input';
import { buyerOf, type Match } from '../resale/market';
import { openMatch, resaleDemand, resalePackage } from '../resale/resaleOffers';
import { searched } from '../search/offerIds';
import { demandOf, type Demand } from '../search/offers';

const offeredService = single(
  record({
    ...serviceFields,
    segments: echoed,
    packages: listBetween(1, 9, record({ productFamilyId: family, offerId: searched })),
  }),
);

type Service = ReturnType<typeof offeredService>;

/** The prices of a search hold past midnight, but not for another day. */
function searchOf({ now }: Call, { packages }: Service) {
  const { pricedOn, ...party } = first(packages).offerId;
  const age = daysBetween(pricedOn, dayOf(now));
  return age === 0 || age === 1 ? { party, pricedOn } : refuse(409, 'The offer has run out');
}

function unusedNumber(call: Call): string {
  const number = invent(call, 6);
  return call.state.bookings.has(number) ? unusedNumber(call) : number;
}

function book(call: Call, party: Party, legs: Leg[]) {
  const passengers = passengersOf(party.passengers);
  const outbound = journeyOf(legs, party);
  const cart = { ...party, customer: null, passengers, outbound, voucherCodes: [] };
  const booking = addBooking(call, unusedNumber(call), cart, call.language);
  joinAccount(call, booking);
  return booking;
}

function seatedLegs(call: Call, service: Service, demand: Demand) {
  const passengers = passengersOf(demand.party.passengers);
  const { rides } = chosenPackage(call, service, demand);
  return rides.map(ride => seatedLeg(call, ride, passengers, demand.occupancy));
}

function bookResale(call: Call, match: Match, usual: Demand) {
  const demand = resaleDemand(usual, match.passengers);
  const places = placesOf(passengersOf(match.passengers), match.seats);
  const legs = resalePackage(call, match.ride, demand).rides.map(ride => ({ ...ride, places }));

  const booking = book(call, demand.party, legs);
  booking.matchId = match.id;
  delete match.end;
  return booking;
}

export function createBooking(call: Call) {
  const {
    services: service,
    vedereviro,
    nbBabies,
  } = call.body({
    services: offeredService,
    vedereviro: optional(record({ matchingId: text, token: orEmpty(text) })),
    nbBabies: optional(companions),
    appVersion: optional(text),
  });
  const { party, pricedOn } = searchOf(call, service);
  const demand = demandOf(call, { ...party, nbBabies: nbBabies ?? party.nbBabies }, pricedOn);
  if (!vedereviro) return book(call, demand.party, seatedLegs(call, service, demand));

  const match = openMatch(call, vedereviro);
  if (match.ride.id !== service.id) refuse(400, 'The seats are on another train');
  return buyerOf(call, match) ?? bookResale(call, match, demand);
}

/** Replaces the one that the booking may have, which frees its seats. */
export function bookInbound(call: Call, { cart }: Booking) {
  const service = call.body({ services: offeredService }).services;
  delete cart.inbound;
  const demand = demandOf(call, cart, searchOf(call, service).pricedOn);
  cart.inbound = journeyOf(seatedLegs(call, service, demand), cart);
  checkOrder(cart);
}
