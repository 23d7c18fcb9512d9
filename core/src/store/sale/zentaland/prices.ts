import type { Day, MapPrice, PriceMap, StationRecord } from '#core/api/records';
import type { StationMap } from '#core/store/stations/order';
import type { ZentalandFilter } from './state';

export interface StationPrice {
  uic: string;
  station: StationRecord;
  price: number;
  outboundDate: Day;
  inboundDate: Day | null;
}

/** On this map a price of 0 means "none". */
export function stationPricesForFilter(
  map: PriceMap,
  filter: ZentalandFilter,
  stations: StationMap,
) {
  const destinations = (map.destinations ?? []).flatMap(({ destination: uic, ...prices }) => {
    const station = stations.get(uic)?.station;
    if (!station) {
      console.warn(`station with uic ${uic} doesn't exist`);
      return [];
    }
    const list = filter.withMonoSegmentOnly
      ? prices.bestPriceMonoSegment
      : prices.bestPriceMultiSegment;
    return [{ uic, station, at: (speed: Speed) => list?.find(entry => entry.typeTrain === speed) }];
  });

  const speed = speedOf(filter);
  const absoluteMaxPrice = Math.max(0, ...destinations.map(({ at }) => at(speed)?.price ?? 0));
  const budget = Math.min(filter.maxPrice, absoluteMaxPrice);
  const fits = (entry?: MapPrice): entry is MapPrice => !!entry?.price && entry.price <= budget;

  const stationPrices = new Map<string, StationPrice>();
  for (const { uic, station, at } of destinations) {
    const entry = at(speed);
    if (!fits(entry)) continue;
    const { price, outboundDate, inboundDate } = entry;
    stationPrices.set(uic, { uic, station, price, outboundDate, inboundDate });
  }

  return {
    originStation: stations.get(map.origin)?.station,
    absoluteMaxPrice,
    hasSomeHighSpeed: destinations.some(({ at }) => fits(at('high_speed'))),
    hasSomeClassicSpeed: destinations.some(({ at }) => fits(at('classic_speed'))),
    stationPrices,
  };
}

type Speed = MapPrice['typeTrain'];

function speedOf({ canClassicSpeed, canHighSpeed }: ZentalandFilter): Speed {
  if (canClassicSpeed === canHighSpeed) return 'both_speed';
  return canClassicSpeed ? 'classic_speed' : 'high_speed';
}
