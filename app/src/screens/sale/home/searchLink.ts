import { type APITypes, type SaleTypes, Store, Utils } from '@zenta/core';
import { sanitizeDate, sanitizePassengers } from '#app/components/search/sanitize';
import { hasWayBack } from '#app/components/search/searchFormModel';
import { isPartyAllowed } from '#app/components/search/travelersForm';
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
  const destination = isMap
    ? anywhere
    : withCode(link.origin ? served : stations, link.destination);

  const outboundDate = Utils.date.futureDateOrToday(sanitizeDate(link.outboundDate));
  const inboundDate =
    link.inboundDate && Utils.date.futureDateOrToday(sanitizeDate(link.inboundDate));

  // A return before the outbound is a mistake, which only the traveller can correct. So is one that
  // no train makes.
  const canReturn = inboundDate && inboundDate >= outboundDate && hasWayBack(origin, destination);

  return {
    origin,
    destination,
    outboundDate,
    inboundDate: canReturn ? inboundDate : undefined,
    passengers: sanitizePassengers(link.passengers),
    nbAnimal: link.animalCount,
    nbBabies: link.nbBabies,
  };
}

/** The search of a link, or nothing when a station, a day or the party is missing or wrong. */
export function linkSearchOf(
  link: SearchEngineParams,
  { origin, destination, ...criteria }: LinkCriteria,
): SaleTypes.JourneySearchParams | undefined {
  if (!origin || !destination || !link.outboundDate || !isPartyAllowed(criteria)) return undefined;
  if (link.inboundDate && !criteria.inboundDate) return undefined;

  return { ...criteria, origin, destination, isComparePrices: link.target === 'pivot-table' };
}
