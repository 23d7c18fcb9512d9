import type { APITypes } from '@zenta/core';

/** A form holds the names of the stations, where a saved trip holds their codes. */
export type TripValues = { origin: string; destination: string; name: string };

export const stationNamed = (name: string, stations: APITypes.StationRecord[]) =>
  stations.find(station => station.name === name);

/** Undefined when a station is not in the list: a trip without a code could not be searched. */
export function journeyOf(values: TripValues, stations: APITypes.StationRecord[]) {
  const origin = stationNamed(values.origin, stations)?.UICStationCode;
  const destination = stationNamed(values.destination, stations)?.UICStationCode;
  return origin && destination ? { name: values.name, origin, destination } : undefined;
}
