/*
 * Moves a journey, or one train of it, to other trains. The search lists offers for a single date
 * and direction; rebooking takes the chosen package, writes the new legs into the pending change
 * and records the fee. Both price through the same demand, which takes account of the booking's
 * own seats and, on the days a disruption covers, of the fare already paid. The firm cart is left
 * alone and stays the basis for the covered days and the fee.
 */
import type { APITypes } from '@zenta/core';
import { currentCart, firstRide, runningLegs, type Booking, type Leg } from '../bookings/booking';
import {
  chosenPackage,
  journeyIn,
  packageIn,
  seatedLeg,
  serviceFields,
} from '../bookings/journeys';
import { exchangeFeeOf } from '../bookings/money';
import { addDays } from '../frame/calendar';
import {
  day,
  direction,
  echoed,
  flag,
  listBetween,
  optional,
  orEmpty,
  record,
  single,
  text,
} from '../frame/input';
import { first, sum } from '../frame/lists';
import type { Call } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { pairFields, rideOf, station, trainId } from '../railway/input';
import { idOfTrip, tripsBetween } from '../railway/trips';
import { withdrawOffer } from '../resale/market';
import { demandOf, findOffers, offerOf, type Demand, type PricedRide } from '../search/offers';
import { boundFields, fitsBounds, resultsOf, searchResponse } from '../search/results';
import { occupancyOf } from '../seats/occupancy';
import { checkAllowed, pendingChange } from './changes';
import { journeyRules } from './rules';

type Direction = APITypes.Direction;

const COVERED_DAYS = 7;

export const exchangeFields = {
  passengers: echoed,
  options: optional(echoed),
  herited: optional(flag),
};

/** The days to which a disrupted journey can move without a fee, at the price that was paid. */
export function coveredDays({ disruption, cart }: Booking, way: Direction) {
  if (!disruption || way !== 'outbound') return undefined;
  const { day: booked } = firstRide(cart.outbound);
  // A journey booked for the 10th may move to any day from the 3rd to the 17th, both included. The
  // firm cart sets the centre, so a pending exchange does not shift the window.
  return { begin: addDays(booked, -COVERED_DAYS), end: addDays(booked, COVERED_DAYS) };
}

function isCovered(booking: Booking, way: Direction, date: APITypes.Day) {
  const days = coveredDays(booking, way);
  return !!days && days.begin <= date && date <= days.end;
}

/** The booking's own travellers, who may have their own seats again. */
export function exchangeDemand(
  call: Call,
  booking: Booking,
  way: Direction,
  replaced = runningLegs(journeyIn(booking.cart, way)),
): Demand {
  const usual = demandOf(call, currentCart(booking));
  return {
    ...usual,
    occupancy: occupancyOf(call, booking),
    // On a covered day the whole fare already paid goes to the first ride and the others cost 0,
    // so the trip adds up to the old price: legs of 30 and 20 become 50 and 0. Rides are compared
    // as objects, so ride has to be an element of trip.
    adultFareOf(ride, trip) {
      if (!isCovered(booking, way, ride.day)) return usual.adultFareOf(ride, trip);
      return ride === first(trip) ? sum(replaced, ({ adultFare }) => adultFare) : 0;
    },
  };
}

export function searchExchange(call: Call, booking: Booking) {
  const { outboundDate, inboundDate, ...query } = call.body({
    ...pairFields,
    ...boundFields,
    ...exchangeFields,
    outboundDate: orEmpty(day),
    inboundDate: orEmpty(day),
  });
  const date = outboundDate ?? inboundDate;
  // Exactly one date must be given, since it also decides the direction.
  if (!date || (outboundDate && inboundDate)) refuse(400, 'body must have one of the two dates');

  const way = outboundDate ? 'outbound' : 'inbound';
  const wish = { ...query, day: date };
  const demand = exchangeDemand(call, booking, way);
  const bookedId = idOfTrip(journeyIn(currentCart(booking), way).legs.map(({ ride }) => ride));

  // The booked train is always listed: the app looks for it, to see if it is full.
  const booked = tripsBetween(call, wish.origin, wish.destination, date)
    .filter(trip => idOfTrip(trip) === bookedId)
    .map(trip => offerOf(call, trip, demand));
  // The booked trip may turn up among these too. It is filtered out below and added back once,
  // without the bounds, so a filter cannot hide it.
  const { offers: found, closure } = findOffers(call, wish, demand);
  const offers = found
    .filter(({ trip }) => idOfTrip(trip) !== bookedId && fitsBounds(trip, way, query))
    .concat(booked)
    .sort((one, other) => first(one.trip).departure - first(other.trip).departure);

  const isFull = way === 'outbound' && booked.some(({ state }) => state === 'full');
  // The search itself updates the booking, so that later responses can report the train as full.
  // Other kinds of disruption keep their value.
  if (isFull && booking.disruption === 'newTimes') booking.disruption = 'newTimesAndFull';
  return searchResponse({
    [way]: resultsOf(call, wish, { direction: way, demand }, { offers, closure }),
  });
}

const segment = record({ id: trainId, departureStation: station, arrivalStation: station });
const service = single(
  record({ ...serviceFields, direction, segments: listBetween(1, 3, segment) }),
);

type Service = ReturnType<typeof service>;

/** In place of one train of a journey. The package was chosen among those of the whole journey. */
function partialPackage(call: Call, { segments, packages }: Service, demand: Demand) {
  // The request names train ids and stations only; the rides are looked up again from them.
  const trip = segments.map(({ id, departureStation: from, arrivalStation: to }) =>
    rideOf(call, id.number, id.day, from.UICStationCode, to.UICStationCode),
  );
  if (first(trip).departure <= call.now) refuse(409, 'This train has left');

  const offer = offerOf(call, trip, demand);
  const wanted = first(packages).productFamilyId;
  // When the offer has a single package, it is taken whatever family was asked for. Otherwise the
  // family of the request is looked up in this offer.
  return packageIn(offer, offer.packages.length === 1 ? first(offer.packages).family : wanted);
}

function checkConnections(legs: Leg[]) {
  // A departure must be strictly later than the arrival before it: arriving at 10:00 and leaving
  // at 10:00 counts as missed. The last leg has no next one and passes.
  const isMissed = legs.some(({ ride }, index) => {
    const next = legs[index + 1];
    return next && next.ride.departure <= ride.arrival;
  });
  if (isMissed) refuse(409, 'The trains of the journey do not follow one another');
}

export function rebook(call: Call, booking: Booking) {
  const { services: chosen, partialRebookSegmentServiceIdentifier: partId } = call.body({
    ...exchangeFields,
    services: service,
    partialRebookSegmentServiceIdentifier: orEmpty(text),
  });
  const way = chosen.direction;
  // Comes before the next steps so that a refusal leaves the resale offer and the pending change
  // as they were.
  checkAllowed(journeyRules(call, booking, way).isOpen);
  withdrawOffer(call, booking, way);

  const { cart, exchanges } = pendingChange(call, booking);
  const journey = journeyIn(cart, way);
  const part = partId
    ? (runningLegs(journey).find(({ ride }) => ride.id === partId) ??
      refuse(404, 'The journey has no such train'))
    : undefined;
  // Without a part this passes undefined, so the default applies: the running legs of the firm
  // journey. With one, only the fare of that train can be carried over.
  const demand = exchangeDemand(call, booking, way, part && [part]);
  const { rides } = part
    ? partialPackage(call, chosen, demand)
    : chosenPackage(call, chosen, demand);

  const seat = (priced: PricedRide): Leg => {
    // A leg on the same train and in the same family keeps its places, with the new price data
    // laid over it. Any other leg is seated afresh.
    const kept = runningLegs(journey).find(
      ({ ride, family }) => ride.id === priced.ride.id && family === priced.family,
    );
    return kept
      ? { ...kept, ...priced }
      : seatedLeg(call, priced, cart.passengers, demand.occupancy);
  };
  // seat looks for kept legs in the journey, so the new legs must all be built before the old ones
  // are replaced.
  const legs = rides.map(seat);
  // For a single train, the new legs take its position and the others stay: replacing B by C and D
  // turns A, B into A, C, D.
  journey.legs = part ? journey.legs.flatMap(leg => (leg === part ? legs : leg)) : legs;
  // Checked on the merged journey, because a replacement must also fit the trains around it.
  checkConnections(runningLegs(journey));

  const isFree = isCovered(booking, way, first(legs).ride.day);
  // Assigned rather than added, and worked out from the firm journey, so a second exchange before
  // payment does not add a second fee. A free exchange is stored as 0, which still marks the
  // journey as exchanged.
  exchanges[way] = isFree ? 0 : exchangeFeeOf(journeyIn(booking.cart, way));
}
