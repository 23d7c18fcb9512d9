import type { StationRecord } from '#core/api/records';

type NamedStation = Pick<StationRecord, 'UICStationCode' | 'name'>;

export interface StationNames {
  name: string;
  description: string;
  synonym: string;
}

export const findStationFirstSynonymByCode = (stations?: StationRecord[] | null, code?: string) =>
  stations?.find(station => code && station.UICStationCode === code)?.synonyms?.find(Boolean) ??
  null;

export function getOriginDestinationNames(
  origin: NamedStation,
  destination: NamedStation,
  stations?: StationRecord[] | null,
) {
  const namesOf = ({ name, UICStationCode }: NamedStation): StationNames => ({
    name,
    description: '',
    synonym: findStationFirstSynonymByCode(stations, UICStationCode) ?? '',
  });
  return { origin: namesOf(origin), destination: namesOf(destination) };
}
