/*
 * Prices journeys by the day, by pairs of days and by destination, each time running `findOffers`
 * and keeping the cheapest result. The exported functions share the rule in `returnPrice` for
 * joining two directions, and `withBestPrice` marks the winners of the day lists and the table.
 * Request dates go through `windowOf` first, which bounds the number of searches. A null price
 * means that nothing can be sold, and such entries stay in the day lists and the table but are
 * dropped from the map.
 */
import type { APITypes } from '@zenta/core';
import { addDays, daysBetween, daysFrom } from '../frame/calendar';
import { first, last, lowest } from '../frame/lists';
import { refuse } from '../frame/refusal';
import type { World } from '../frame/world';
import { isPromoDay } from '../railway/fares';
import { cityOf, connectedTo } from '../railway/network';
import { isClassic } from '../railway/trips';
import { findOffers, lowestPrice, type Demand, type Offer, type Wish } from './offers';

type Day = APITypes.Day;
type Pair = Omit<Wish, 'day'>;

/** The calendar shows 18 months at most, the table of prices five days each way. */
export const CALENDAR_DAYS = 600;
export const PIVOT_DAYS = 31;

/** How far ahead the map looks when no day is given. */
const MAP_DAYS = 7;

export const turnedRound = ({ origin, destination }: Pair): Pair => ({
  origin: destination,
  destination: origin,
});

/**
 * Both ends count, so a window that begins and ends on one day has 1 day, and an end before the
 * begin gives 0 or less and is refused.
 */
export function windowOf(begin: Day, end: Day, mostDays: number) {
  const count = daysBetween(begin, end) + 1;
  if (count < 1 || count > mostDays) refuse(400, `A window must have 1 to ${mostDays} days`);
  return daysFrom(begin, count);
}

function withBestPrice<Entry extends { price: number | null }>(entries: Entry[]) {
  const best = lowestPrice(entries);
  // Entries that tie for the lowest price are all marked. Without the null check, a list with no
  // price at all would mark every entry as best.
  return entries.map(entry => ({ ...entry, isBestPrice: best !== null && entry.price === best }));
}

export const dayPrices = (world: World, pair: Pair, days: Day[], demand: Demand) =>
  withBestPrice(
    days.map(day => {
      const price = lowestPrice(findOffers(world, { ...pair, day }, demand).offers);
      return { date: day, price, isPromo: price !== null && isPromoDay(day) };
    }),
  );

/** The cheapest two that follow one another. */
function returnPrice(outbound: Offer[], inbound: Offer[]) {
  return lowestPrice(
    outbound.map(({ trip, price }) => {
      // The way back must leave strictly after the arrival. With an outbound at 30 that arrives at
      // 12:00 and inbounds at 10 leaving 11:00 and at 25 leaving 13:00, the price is 55, not 40.
      const back = lowestPrice(
        inbound.filter(later => first(later.trip).departure > last(trip).arrival),
      );
      return { price: price === null || back === null ? null : price + back };
    }),
  );
}

export function pivotPrices(
  world: World,
  pair: Pair,
  days: Record<APITypes.Direction, Day[]>,
  demand: Demand,
): APITypes.PivotPrice[] {
  const offersOn = (way: Pair) => (day: Day) => ({
    day,
    ...findOffers(world, { ...way, day }, demand),
  });
  // Searched once, outside the loop over outbound days: two windows of 31 days need 62 searches,
  // though they make 961 pairs.
  const waysBack = days.inbound.map(offersOn(turnedRound(pair)));

  return withBestPrice(
    days.outbound.map(offersOn(pair)).flatMap(there =>
      waysBack.map(back => {
        const price = returnPrice(there.offers, back.offers);
        const isPromo = price !== null && [there.day, back.day].some(isPromoDay);
        return { outboundDate: there.day, inboundDate: back.day, price, isPromo };
      }),
    ),
  );
}

/**
 * A trip that mixes both kinds of ride counts under `both_speed` alone.
 */
const KINDS_OF_TRAIN: [APITypes.MapPrice['typeTrain'], (offer: Offer) => boolean][] = [
  ['both_speed', () => true],
  ['high_speed', ({ trip }) => !trip.some(isClassic)],
  ['classic_speed', ({ trip }) => trip.every(isClassic)],
];

/** From a place to every city that it is connected to. */
export function priceMap(
  world: World,
  { origin, outboundDate, inboundDate }: { origin: string; outboundDate?: Day; inboundDate?: Day },
  demand: Demand,
): APITypes.PriceMap {
  const days = outboundDate ? [outboundDate] : daysFrom(addDays(demand.today, 1), MAP_DAYS);
  // On the map a price of 0 means none, so a free train would hide its station.
  const offersOn = (pair: Pair, day: Day) =>
    findOffers(world, { ...pair, day }, demand).offers.filter(({ price }) => price !== 0);

  function pricesTo(destination: string) {
    const pair = { origin, destination };
    const waysThere = days.map(day => ({ day, offers: offersOn(pair, day) }));
    // Undefined for a one-way request. An empty list is still truthy, so a return without trains
    // back gets no price instead of the one-way price.
    const waysBack = inboundDate && offersOn(turnedRound(pair), inboundDate);

    const bestAmong = (isAllowed: (offer: Offer) => boolean) =>
      KINDS_OF_TRAIN.flatMap(([typeTrain, isOfKind]) => {
        const fitting = (offers: Offer[]) => offers.filter(isAllowed).filter(isOfKind);
        const prices = waysThere.flatMap(({ day, offers }) => {
          const there = fitting(offers);
          const price = waysBack ? returnPrice(there, fitting(waysBack)) : lowestPrice(there);
          return price
            ? { typeTrain, price, outboundDate: day, inboundDate: inboundDate ?? null }
            : [];
        });
        // A kind without any price yields an empty list, which `flatMap` removes from the answer.
        return lowest(prices, ({ price }) => price) ?? [];
      });

    return {
      destination,
      bestPriceMonoSegment: bestAmong(({ trip }) => trip.length === 1),
      bestPriceMultiSegment: bestAmong(() => true),
    };
  }

  // Keeps the codes that stand for a city itself and drops those of stations that belong to one.
  const cities = connectedTo(origin).filter(code => cityOf(code) === code);
  const destinations = cities.map(pricesTo).filter(each => each.bestPriceMultiSegment.length > 0);
  return { origin, destinations };
}
