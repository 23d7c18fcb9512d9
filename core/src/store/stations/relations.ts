import type { StationRecord } from '#core/api/records';

/** Those of the stations that have one of the codes, in the order of the stations. */
export function stationsWithCodes(codes: Iterable<string> | undefined, stations: StationRecord[]) {
  const wanted = new Set(codes);
  return stations.filter(station => wanted.has(station.UICStationCode));
}

export const filterDestinationStations = (
  origin: Pick<StationRecord, 'connectedStations'>,
  stations: StationRecord[],
) => stationsWithCodes(origin.connectedStations, stations);

/** The agglomeration to which a search from or to this station can be widened. */
export const getExtendedSearchStation = (
  stations: StationRecord[],
  station?: Pick<StationRecord, 'parent' | 'isAgglomeration'> | null,
) =>
  station?.parent && !station.isAgglomeration
    ? stations.find(({ UICStationCode }) => UICStationCode === station.parent)
    : undefined;
