import { type APITypes, type SaleTypes, Store, Utils } from '@zenta/core';
import { sanitizeDate, sanitizePassengers } from '#app/components/search/sanitize';
import type { LinkCriteria } from '#app/components/search/useSearchIntake';
import type { SearchEngineParams } from '#app/routes';

type StationRecord = APITypes.StationRecord;

/** What a link asks for, with its stations as far as the list knows them. */
export function linkCriteriaOf(
  link: SearchEngineParams,
  stations: StationRecord[],
  anywhere: StationRecord,
): LinkCriteria {
  const withCode = (list: StationRecord[], code?: string) =>
    list.find(({ UICStationCode }) => UICStationCode === code);

  const origins = stations.filter(station => station.connectedStations.length > 0);
  const origin = withCode(origins, link.origin);
  const served = origin ? Store.Stations.utils.filterDestinationStations(origin, stations) : [];
  const isMap = link.target === 'map' && link.destination === anywhere.UICStationCode;

  const outboundDate = Utils.date.futureDateOrToday(sanitizeDate(link.outboundDate));
  const inboundDate =
    link.inboundDate && Utils.date.futureDateOrToday(sanitizeDate(link.inboundDate));

  return {
    origin,
    destination: isMap ? anywhere : withCode(link.origin ? served : stations, link.destination),
    outboundDate,
    // A return before the outbound is a mistake, which only the traveller can correct.
    inboundDate: inboundDate && inboundDate >= outboundDate ? inboundDate : undefined,
    passengers: link.passengers ?? [{ type: 'A' }],
    nbAnimal: link.animalCount,
    nbBabies: link.nbBabies,
  };
}

/** The search of a link, or nothing when a station or a day is missing or wrong. */
export function linkSearchOf(
  link: SearchEngineParams,
  { origin, destination, outboundDate, passengers, ...criteria }: LinkCriteria,
): SaleTypes.JourneySearchParams | undefined {
  if (!origin || !destination || !link.outboundDate || !outboundDate) return undefined;
  if (link.inboundDate && !criteria.inboundDate) return undefined;

  return {
    ...criteria,
    origin,
    destination,
    outboundDate,
    passengers: sanitizePassengers(passengers),
    isComparePrices: link.target === 'pivot-table',
  };
}
