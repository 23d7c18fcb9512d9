/*
 * Turns the offers found for a wish into the response that the app reads. `resultsOf` builds one
 * direction, with either services or a notice that gives the reason for having none, and
 * `searchResponse` joins the two directions. `fitsBounds` is applied by the caller before
 * `resultsOf`, so a direction whose trains were all ruled out gets a notice as well. Texts go
 * through `call.t` as a French and English pair.
 */
import type { APITypes } from '@zenta/core';
import { addDays, dayOf, daysFrom, displayDay } from '../frame/calendar';
import { orEmpty, time, type Checked } from '../frame/input';
import { first, last } from '../frame/lists';
import type { Call, Words } from '../frame/operation';
import { SHOW_CASE_LINE } from '../railway/timetable';
import type { Trip } from '../railway/trips';
import { findOffers, type Closure, type Offer, type Wish } from './offers';
import { serviceRecords, type Search } from './serviceRecords';

/** One direction of the response to a search. */
export interface Results {
  /**
   * Empty exactly when `blocks` holds its one notice, as `resultsOf` fills one or the other.
   */
  services: APITypes.Service[];
  blocks: APITypes.CmsBlock[];
  /**
   * Looked up for the closure `NO_RESULTS` alone, and null even then if the seven days searched
   * have no offer.
   */
  nextDeparture: { label: string; date: APITypes.Day } | null;
}

// For the first three the app shows no title, so their content gives the reason too.
const NOTICES: Record<Closure | 'OUT_OF_SALES_AR', { title: Words; content: Words }> = {
  NO_RESULTS: {
    title: ['Aucun train ce jour-là', 'No train on this day'],
    content: [
      '<b>Aucun train ne circule ce jour-là.</b><br>Essayez un autre jour ou une autre gare.',
      '<b>No train runs on this day.</b><br>Try another day or another station.',
    ],
  },
  OUT_OF_SALES: {
    title: ['Les ventes ne sont pas encore ouvertes', 'Sales are not open yet'],
    content: [
      '<b>Les trains de ce jour ne sont pas encore en vente.</b><br>Revenez un peu plus tard.',
      '<b>Trains for this day are not on sale yet.</b><br>Come back a little later.',
    ],
  },
  OUT_OF_SALES_AR: {
    title: ["Votre retour n'est pas encore en vente", 'Your return is not on sale yet'],
    content: [
      "<b>Votre retour n'est pas encore en vente.</b><br>Vous pouvez déjà réserver votre aller.",
      '<b>Your return is not on sale yet.</b><br>You can book your outbound journey now.',
    ],
  },
  KELM_UFR_VC: {
    title: ['Ces trains ne sont pas accessibles', 'These trains are not accessible'],
    content: [
      "Nos trains classiques n'ont pas d'espace pour un fauteuil roulant.",
      'Our classic trains have no space for a wheelchair.',
    ],
  },
  GV_UFR_ACC: {
    title: ['Ce départ est trop proche', 'This departure is too soon'],
    content: [
      "L'assistance en gare se réserve deux jours à l'avance.",
      'Assistance in the station must be booked two days ahead.',
    ],
  },
};

export const boundFields = {
  outboundArrivalTimestamp: orEmpty(time),
  inboundDepartureTimestamp: orEmpty(time),
};

/**
 * The other journey limits only the trains of its own day, since it may belong to an older booking.
 */
export function fitsBounds(
  trip: Trip,
  direction: APITypes.Direction,
  {
    outboundArrivalTimestamp: after,
    inboundDepartureTimestamp: before,
  }: Checked<typeof boundFields>,
) {
  const { day, departure } = first(trip);
  // Times that are equal do not fit. If the outbound arrives at 12:00 on the day of the return, a
  // train back at 12:00 is left out and one at 12:01 stays; if it arrives on another day, every
  // train back stays.
  return direction === 'inbound'
    ? after === undefined || dayOf(after) !== day || departure > after
    : before === undefined || dayOf(before) !== day || last(trip).arrival < before;
}

function nextDepartureAfter(call: Call, wish: Wish, { demand }: Search) {
  // A day in the past restarts the search at today, with today included. From today on, the wished
  // day is known to have nothing, so the search starts on the day after it.
  const start = wish.day < demand.today ? demand.today : addDays(wish.day, 1);
  // Days are tried in order and the search stops at the first with an offer. The bounds of the
  // other journey are not applied here.
  const date = daysFrom(start, 7).find(
    day => findOffers(call, { ...wish, day }, demand).offers.length > 0,
  );
  if (!date) return null;

  const shown = displayDay(date);
  return { label: call.t(`Prochain départ le ${shown}`, `Next departure on ${shown}`), date };
}

/**
 * `closure` matters only when `offers` is empty. It falls back to `NO_RESULTS` when the caller has
 * none to give, for example when offers were found but the bounds removed them all.
 */
export function resultsOf(
  call: Call,
  wish: Wish,
  search: Search,
  { offers, closure = 'NO_RESULTS' }: { offers: Offer[]; closure?: Closure },
  isWayBack = false,
): Results {
  if (offers.length > 0)
    return { services: serviceRecords(call, offers, search), blocks: [], nextDeparture: null };

  // A return that is not on sale yet has its own text, because the outbound may still be bookable.
  const name = closure === 'OUT_OF_SALES' && isWayBack ? 'OUT_OF_SALES_AR' : closure;
  const { title, content } = NOTICES[name];
  return {
    services: [],
    blocks: [{ name, title: call.t(...title), content: `<p>${call.t(...content)}</p>` }],
    nextDeparture: closure === 'NO_RESULTS' ? nextDepartureAfter(call, wish, search) : null,
  };
}

export function searchResponse({
  outbound,
  inbound,
}: Partial<Record<APITypes.Direction, Results>>): APITypes.JourneySearchServices {
  // The comparisons of packages and of speeds interrupt the traveller: the show-case line has them.
  const isShowCase = !!outbound?.services.some(({ id }) => id.startsWith(String(SHOW_CASE_LINE)));

  // `inbound` stays undefined when no return was asked for, which differs from the empty list of a
  // return without trains. The other lists fall back to empty.
  return {
    outbound: outbound?.services ?? [],
    inbound: inbound?.services,
    popOffer: isShowCase,
    popOfferLc: isShowCase,
    blocsCmsOutbound: outbound?.blocks ?? [],
    blocsCmsInbound: inbound?.blocks ?? [],
    nextDepartureOutbound: outbound?.nextDeparture ?? null,
    nextDepartureInbound: inbound?.nextDeparture ?? null,
  };
}
