import type { APITypes } from '@zenta/core';
import { afterSale } from '../afterSale/afterSaleOperations';
import { dropChange } from '../afterSale/changes';
import { journeyRules } from '../afterSale/rules';
import { DIRECTIONS, firstRide, lastRide, type Booking } from '../bookings/booking';
import { passengersOf } from '../bookings/journeys';
import { release } from '../bookings/life';
import { day, email, flag, orEmpty, record, text } from '../frame/input';
import type { Call, Operations } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { inSeconds, invent } from '../frame/world';
import { dayOf } from '../railway/calendar';
import { listBetween, rideOf, station, stationCode, time, travellers } from '../railway/input';
import { traitsOf } from '../railway/traits';
import { demandOf, offerOf } from '../search/offers';
import {
  addMatch,
  buyerOf,
  freeMatch,
  offerSeats,
  openOfferFor,
  proposeOffers,
  refuseSold,
  waitingListOf,
  withdrawOffer,
  type Match,
} from './market';
import { hasResale, refuseSeatGone, unbookedMatch } from './resaleOffers';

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
  match.end = inSeconds(call, KEPT_SECONDS);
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

const offeredJourneys = listBetween(
  1,
  2,
  record({
    departureStationUic: stationCode,
    arrivalStationUic: stationCode,
    serviceName: text,
    serviceDate: day,
  }),
);

function sell(call: Call, booking: Booking) {
  const decline = (status: number, message: string, french: string, english: string) =>
    refuse(status, message, { messageFront: call.t(french, english) });
  dropChange(booking);

  for (const { serviceName, serviceDate, ...stations } of call.bodyAs(offeredJourneys)) {
    const direction =
      DIRECTIONS.find(each => {
        const journey = booking.cart[each];
        if (!journey) return false;
        const { number, day: date, from } = firstRide(journey);
        return (
          number === serviceName &&
          date === serviceDate &&
          from === stations.departureStationUic &&
          lastRide(journey).to === stations.arrivalStationUic
        );
      }) ??
      decline(404, 'No such journey', 'Ce trajet est introuvable.', 'This journey is not yours.');

    const { isOffered, canResell } = journeyRules(call, booking, direction);
    if (isOffered)
      decline(
        409,
        'Already on offer',
        'Ce billet est déjà en vente.',
        'This ticket is on offer already.',
      );
    if (!canResell)
      decline(
        409,
        'Not for resale',
        'Ce billet ne peut pas être revendu.',
        'This ticket cannot be resold.',
      );
    offerSeats(call, booking, direction);
  }
  proposeOffers(call);
  return { registered: true };
}

function withdraw(call: Call, booking: Booking) {
  const asked = call.body({ outbound: flag, inbound: flag });
  for (const direction of DIRECTIONS.filter(each => asked[each])) {
    if (booking.cart[direction]?.isResold) refuseSold(call);
    withdrawOffer(call, booking, direction);
  }
  return { registered: false };
}

export const resaleOperations: Operations = {
  saleVedereviroPreOrder: {
    route: 'POST /Sale/vedereviro/preorder',
    bearer: 'S',
    answer(call) {
      const waiter = { ...call.body({ email }), ...wantedSeats(call), language: call.language };
      const { ride, passengers } = waiter;
      const demand = demandOf(call, { passengers, nbAnimal: 0, nbBabies: 0 });
      if (!hasResale(call, offerOf(call, [ride], demand))) {
        const messageFront = call.t(
          'Ce train n’a pas de liste d’attente.',
          'This train has no waiting list.',
        );
        refuse(409, 'No waiting list', { messageFront });
      }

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
    answer(call) {
      const link = call.body({ matchingId: text, token: text });
      if (link.matchingId === SUSPENDED_MATCH)
        refuse(409, call.t('Cette offre est suspendue.', 'This offer is suspended.'));
      return assign(call, unbookedMatch(call, link));
    },
  },

  vedereviroAssignDirectSellers: {
    route: 'POST /Sale/vedereviro/assignSellersDirect',
    bearer: 'S',
    answer(call) {
      const wish = wantedSeats(call);
      const { standingOffer } = traitsOf(call, wish.ride);
      if (standingOffer === 'refused') {
        const messageFront = call.t(
          'La revente est suspendue sur ce train.',
          'The resale is suspended on this train.',
        );
        refuse(409, 'Resale suspended', { messageFront });
      }

      const seller = openOfferFor(call, wish);
      if (!seller && standingOffer !== 'granted') refuseSeatGone();
      return assign(call, addMatch(call, { id: invent(call, 12), ...wish, seller }));
    },
  },

  saleVedereviroDeclineMatching: {
    route: 'POST /Sale/vedereviro/declineMatching',
    bearer: 'S',
    answer(call) {
      const { matchingId, token } = call.body({ matchingId: text, token: orEmpty(text) });
      const match = call.state.matches.get(matchingId);
      if (!match || match.token !== token) return refuse(404, 'Unknown match');

      const booking = buyerOf(call, match);
      if (booking && !booking.holdEnd) refuse(409, 'The seats are being paid for');
      if (booking) release(call, booking);
      else freeMatch(call, matchingId);
      return { declined: true };
    },
  },

  sellersWaitingListRegistration: afterSale(
    'POST /AfterSale/{bookingNumber}/vedereviro/sell',
    sell,
  ),
  sellerCancelRegistrationApi: afterSale(
    'POST /AfterSale/{bookingNumber}/vedereviro/delete',
    withdraw,
  ),
};
