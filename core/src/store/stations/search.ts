import type { StationRecord } from '#core/api/records';
import { formatRegexStr } from '#core/utils/lang';
import { normalize } from '#core/utils/text';

/** The picker also searches lists that have nothing but names. */
type Listed = { name: string } & Partial<Pick<StationRecord, 'UICStationCode' | 'parent'>>;

export function filterByName(typed: string) {
  const pattern = new RegExp(formatRegexStr(typed), 'i');
  return ({ name }: Pick<StationRecord, 'name'>) => pattern.test(name);
}

/** The agglomerations that have a station among the matches, and are no match themselves. */
export function getFilteredStationsAgglomerations<Station extends Listed>(
  matches: Station[],
  all: Station[],
) {
  const missing = new Set<string | undefined>();
  for (const { parent } of matches) if (parent) missing.add(parent);
  for (const { UICStationCode } of matches) missing.delete(UICStationCode);
  return missing.size > 0 ? all.filter(station => missing.has(station.UICStationCode)) : [];
}

/** Puts each agglomeration before the first of its stations. It changes the list it is given. */
export function addAgglomerationToStationsList<Station extends Listed>(
  agglomerations: Station[],
  list: Station[],
) {
  const waiting = new Map(agglomerations.map(station => [station.UICStationCode, station]));
  const append = (station: Station) => {
    const agglomeration = station.parent && waiting.get(station.parent);
    if (agglomeration) {
      waiting.delete(agglomeration.UICStationCode);
      append(agglomeration);
    }
    list.push(station);
  };

  if (waiting.size > 0) list.splice(0).forEach(append);
  return list;
}

/** Spaces at the ends, and several in a row, do not count. */
const comparable = (text: string) => normalize(text).trim().replace(/ +/g, ' ');

// Normalising names is much slower than searching them, so it is cached for each list.
const normalizedNames = new WeakMap<Listed[], string[]>();

/** What the picker lists at a key press: the matching stations, each under its agglomeration. */
export function searchStations<Station extends Listed>(stations: Station[], typed: string) {
  const names = normalizedNames.get(stations) ?? stations.map(({ name }) => comparable(name));
  normalizedNames.set(stations, names);

  const query = comparable(typed);
  const matches = stations.filter((_, index) => names[index]?.includes(query));
  const agglomerations = getFilteredStationsAgglomerations(matches, stations);
  return addAgglomerationToStationsList(agglomerations, matches);
}
