/*
 * Binds the routes for searching, for prices and for sales alerts to the code that answers them.
 * Each handler reads its own fields from the body, takes the party through `demandIn`, and hands
 * both to the functions of the sibling modules. The journey search does the most here: it either
 * answers for one resale match or searches each direction and joins the results.
 */
import type { APITypes } from '@zenta/core';
import { day, direction, orEmpty, text } from '../frame/input';
import { first } from '../frame/lists';
import type { Call, Operations } from '../frame/operation';
import { pairFields, partyFields, stationCode } from '../railway/input';
import { refuseSeatGone } from '../resale/refusals';
import {
  findMatch,
  NO_RESALE,
  resaleDemand,
  resalePackage,
  resalePrices,
} from '../resale/resaleOffers';
import { demandOf, findOffers, type Demand, type Offer, type Wish } from './offers';
import {
  CALENDAR_DAYS,
  dayPrices,
  PIVOT_DAYS,
  pivotPrices,
  priceMap,
  turnedRound,
  windowOf,
} from './prices';
import { boundFields, fitsBounds, resultsOf, searchResponse } from './results';
import { registerAlert } from './salesAlerts';
import { serviceRecords } from './serviceRecords';

/**
 * Reads the body separately from the handler's own fields, so the handlers share one way of
 * reading the party.
 */
const demandIn = (call: Call) => demandOf(call, call.body(partyFields));

function resaleResponse(call: Call, matchId: string, searched: Demand) {
  // A match that can no longer be found ends the request with a refusal, before anything is
  // priced.
  const { ride, passengers } = findMatch(call, matchId) ?? refuseSeatGone();
  // The passengers of the match shape the demand, so the price is not simply that of the party in
  // the request.
  const demand = resaleDemand(searched, passengers);
  const offered = resalePackage(call, ride, demand);
  const offer: Offer = { trip: [ride], state: 'onSale', packages: [offered], price: offered.price };

  // `vedereviro` comes after the spread, so it replaces what the ordinary record says about
  // resale.
  const service = {
    ...first(serviceRecords(call, [offer], { direction: 'outbound', demand })),
    vedereviro: { ...NO_RESALE, vedereviroPrices: resalePrices(call, ride, demand) },
  };
  const response = searchResponse({
    outbound: { services: [service], blocks: [], nextDeparture: null },
  });
  // Forces both comparisons off, even if the matched train belongs to the show-case line.
  return { ...response, popOffer: false, popOfferLc: false };
}

export const searchOperations = {
  saleJourneySearch: {
    route: 'POST /Sale/journeysearch',
    bearer: 'S',
    handle(call) {
      const { outboundDate, inboundDate, vedereviroMatchingId, ...query } = call.body({
        ...pairFields,
        ...boundFields,
        outboundDate: day,
        inboundDate: orEmpty(day),
        email: orEmpty(text),
        vedereviroMatchingId: orEmpty(text),
      });
      const demand = demandIn(call);
      // With a matching id the answer is that one train, and neither the dates nor the bounds are
      // used.
      if (vedereviroMatchingId) return resaleResponse(call, vedereviroMatchingId, demand);

      // `hasAlert` compares addresses exactly, so spaces around the address and capitals are
      // removed first.
      const email = query.email?.trim().toLowerCase();
      const search = (way: APITypes.Direction, wish: Wish) => {
        const { offers, closure } = findOffers(call, wish, demand);
        // The bounds are applied after the search and `closure` is passed on unchanged. If they
        // remove the last offer and there is no closure, `resultsOf` reports `NO_RESULTS`.
        const found = {
          offers: offers.filter(({ trip }) => fitsBounds(trip, way, query)),
          closure,
        };
        return resultsOf(call, wish, { direction: way, demand, email }, found, way === 'inbound');
      };
      return searchResponse({
        outbound: search('outbound', { ...query, day: outboundDate }),
        inbound: inboundDate
          ? search('inbound', { ...turnedRound(query), day: inboundDate })
          : undefined,
      });
    },
  },

  saleGetCalendarPrices: {
    route: 'POST /Calendar/prices',
    bearer: 'S',
    handle(call) {
      const query = call.body({ ...pairFields, direction, begin: day, end: day });
      // The request names the pair as for the outbound in both cases, so the inbound calendar has
      // to swap it.
      const pair = query.direction === 'inbound' ? turnedRound(query) : query;
      return dayPrices(call, pair, windowOf(query.begin, query.end, CALENDAR_DAYS), demandIn(call));
    },
  },

  saleGetCalendarPivotPrices: {
    route: 'POST /Calendar/pricesPivotTable',
    bearer: 'P',
    handle(call) {
      const query = call.body({
        ...pairFields,
        outboundBeginDate: day,
        outboundEndDate: day,
        inboundBeginDate: day,
        inboundEndDate: day,
      });
      // Each window is checked on its own, so 31 days out and 31 days back are accepted together.
      const outbound = windowOf(query.outboundBeginDate, query.outboundEndDate, PIVOT_DAYS);
      const inbound = windowOf(query.inboundBeginDate, query.inboundEndDate, PIVOT_DAYS);
      return pivotPrices(call, query, { outbound, inbound }, demandIn(call));
    },
  },

  saleGetZentaland: {
    route: 'POST /zentaland/data',
    bearer: 'P',
    handle(call) {
      // Both dates may be left out: without an outbound date the map tries several days, and
      // without an inbound date it gives one-way prices.
      const dates = { outboundDate: orEmpty(day), inboundDate: orEmpty(day) };
      return priceMap(call, call.body({ origin: stationCode, ...dates }), demandIn(call));
    },
  },

  saleRegisterSalesOpeningNotification: {
    route: 'POST /Sale/register',
    bearer: 'S',
    handle: registerAlert,
  },
} satisfies Operations;
