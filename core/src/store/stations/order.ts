import type { StationRecord } from '#core/api/records';

export interface StationMapEntry {
  /** The place in the list that the back end sent. */
  index: number;
  station: StationRecord;
  children: StationMapEntry[];
}

/** By UIC code. A plain record would sort such keys as numbers. */
export type StationMap = Map<string, StationMapEntry>;

export function stationMapper({ data }: { data?: StationRecord[] }): StationMap {
  if (data && !Array.isArray(data)) {
    console.error('bad data type in store');
    console.error(data);
    return new Map();
  }
  return new Map(
    data?.map((station, index) => [station.UICStationCode, { index, station, children: [] }]),
  );
}

const withMembers = ({ station, children }: StationMapEntry): StationRecord[] => [
  station,
  ...children.flatMap(withMembers),
];

/** Each agglomeration, followed by its stations. They become the `children` of its entry. */
export function getStationsSortedByAgglomeration(map: StationMap) {
  const topLevel = new Map(map);
  for (const entry of map.values()) entry.children = [];

  for (const [code, entry] of map) {
    const { parent, isAgglomeration } = entry.station;
    const parentEntry = parent && parent !== code && !isAgglomeration && topLevel.get(parent);
    if (!parentEntry) continue;
    parentEntry.children.push(entry);
    topLevel.delete(code);
  }

  return [...topLevel.values()].sort((a, b) => a.index - b.index).flatMap(withMembers);
}
