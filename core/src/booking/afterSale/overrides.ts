// An override is what the back end grants the travellers of a disrupted train.
import type { BookedStation, StationRecord, Travel } from '#core/api/records';
import { findStationFirstSynonymByCode } from '#core/booking/stationNames';
import { isCancelled } from '#core/booking/trains';

/** The offer to stay on a train whose timetable has changed. */
export interface StayOverride {
  segmentIndex: number;
  showStayOverrideButton: boolean;
  mustChangeStations: boolean;
  serviceIdentifier: string;
  departureStationName: string;
  arrivalStationName: string;
}

export function getStayOverrides(
  travel: Travel | null | undefined,
  stations: StationRecord[],
): StayOverride[] {
  const nameOf = ({ UICStationCode, name }: BookedStation) =>
    findStationFirstSynonymByCode(stations, UICStationCode) ?? name;

  return (travel?.segments ?? []).flatMap(({ stayOverride, ...segment }, segmentIndex) =>
    stayOverride
      ? {
          segmentIndex,
          showStayOverrideButton: !stayOverride.isTrainFull,
          mustChangeStations: !!stayOverride.mustChangeStations,
          serviceIdentifier: segment.serviceIdentifier,
          departureStationName: nameOf(segment.departureStation),
          arrivalStationName: nameOf(segment.arrivalStation),
        }
      : [],
  );
}

/** Those of the trains that can still be refunded. */
export const getCancelOverrides = (travel?: Travel | null) =>
  travel?.segments
    .filter(train => !isCancelled(train))
    .flatMap(({ cancelOverrides }) => cancelOverrides?.[0] ?? []);

/** A journey inherits the other's override only when both are exchanged together. */
export const isHerited = (travel: Travel | null | undefined, areBothExchanged: boolean) =>
  areBothExchanged && !!travel?.rebookOverrides?.[0]?.herited;
