import type { APITypes } from '@zenta/core';
import { passengersOf } from '../bookings/journeys';
import { dayOf } from '../frame/calendar';
import { email, orEmpty, record, text, time } from '../frame/input';
import type { Call, Operations } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { inSeconds, invent } from '../frame/world';
import { rideOf, station, stationCode, travellers } from '../railway/input';
import { traitsOf } from '../railway/traits';
import { demandOf, offerOf } from '../search/offers';
import {
  addMatch,
  buyerOf,
  freeMatch,
  openOfferFor,
  proposeOffers,
  waitingListOf,
  type Match,
} from './market';
import { refuseResale, refuseSeatGone } from './refusals';
import { hasResale, openMatch } from './resaleOffers';

const KEPT_SECONDS = 300;

/** A link of the seed data, whose refusal has a message and nothing more. */
const SUSPENDED_MATCH = 'match-text';

function wantedSeats(call: Call) {
  const { serviceName, departureStation, arrivalStation, passengers } = call.body({
    serviceName: text,
    departureStation: record({ UICStationCode: stationCode, departureTimestamp: time }),
    arrivalStation: station,
    passengers: travellers,
  });
  const { UICStationCode: from, departureTimestamp } = departureStation;
  const ride = rideOf(
    call,
    serviceName,
    dayOf(departureTimestamp),
    from,
    arrivalStation.UICStationCode,
  );
  if (ride.departure <= call.now) refuse(409, 'This train has left');
  return { ride, passengers };
}

function assign(call: Call, match: Match): APITypes.VedereviroAssignment {
  const { id, ride, passengers, seats } = match;
  if (!buyerOf(call, match)) match.end = inSeconds(call, KEPT_SECONDS);
  return {
    matchingId: id,
    seats: seats.map(({ carriage, number }) => ({ carriage, seat: number })),
    journeySearchInput: {
      origin: ride.from,
      destination: ride.to,
      outboundDate: ride.day,
      passengers: passengersOf(passengers),
      nbAnimal: 0,
      nbBabies: 0,
      vedereviroMatchingId: id,
    },
  };
}

export const buyerOperations = {
  saleVedereviroPreOrder: {
    route: 'POST /Sale/vedereviro/preorder',
    bearer: 'S',
    handle(call) {
      const waiter = { ...call.body({ email }), ...wantedSeats(call), language: call.language };
      const { ride, passengers } = waiter;
      const demand = demandOf(call, { passengers, nbAnimal: 0, nbBabies: 0 });
      if (!hasResale(call, offerOf(call, [ride], demand))) refuseResale(call, 'No waiting list');

      const list = waitingListOf(call, ride);
      if (list.includes(waiter.email)) {
        const messageFront = 'VEDEREVIRO_USER_ALREADY_ON_THE_WAITING_LIST';
        refuse(409, 'Already on the waiting list', { messageFront });
      }
      call.state.waiters.push(waiter);
      proposeOffers(call);
      return { waitingSlot: list.length + 1 };
    },
  },

  vedereviroAssignSellers: {
    route: 'POST /Sale/vedereviro/assignSellers',
    bearer: 'S',
    handle(call) {
      const link = call.body({ matchingId: text, token: text });
      if (link.matchingId === SUSPENDED_MATCH)
        refuse(409, call.t('Cette offre est suspendue.', 'This offer is suspended.'));
      return assign(call, openMatch(call, link));
    },
  },

  vedereviroAssignDirectSellers: {
    route: 'POST /Sale/vedereviro/assignSellersDirect',
    bearer: 'S',
    handle(call) {
      const wish = wantedSeats(call);
      const { standingOffer } = traitsOf(call, wish.ride);
      if (standingOffer === 'refused') refuseResale(call, 'Resale suspended');

      const seller = openOfferFor(call, wish);
      if (!seller && standingOffer !== 'granted') refuseSeatGone();
      return assign(call, addMatch(call, { id: invent(call, 12), ...wish, seller }));
    },
  },

  saleVedereviroDeclineMatching: {
    route: 'POST /Sale/vedereviro/declineMatching',
    bearer: 'S',
    handle(call) {
      const { matchingId } = call.body({ matchingId: text });
      const match = call.state.matches.get(matchingId);
      const { token } = call.body({ token: match?.token ? text : orEmpty(text) });
      if (!match || match.token !== token) return refuse(404, 'Unknown match');

      // The buyer may have opened the offer on another device too.
      if (buyerOf(call, match)) refuse(409, 'The seats are booked');
      freeMatch(call, matchingId);
      return { declined: true };
    },
  },
} satisfies Operations;
