// For a train that no longer stops at one of the traveller's stations.
import type { BookedStation, Segment, StationRecord, Travel } from '#core/api/records';

export interface SelectedStations {
  canUpdateDepartureStation: boolean;
  canUpdateArrivalStation: boolean;
  /** Unset where the train does not stop. */
  departureStation?: StationRecord;
  arrivalStation?: StationRecord;
  disruptedStation: string;
}

export interface StationChoice {
  /** Where the train stops. */
  served: StationRecord[];
  /** The other end of a journey with several trains, which must stay reachable. */
  target?: BookedStation;
  network: StationRecord[];
}

type Connections = Pick<StationRecord, 'connectedStations'>;

const recordOf = (stations: StationRecord[], wanted: Pick<StationRecord, 'UICStationCode'>) =>
  stations.find(({ UICStationCode }) => UICStationCode === wanted.UICStationCode);

export function farEndOf({ segments }: Travel, segmentIndex: number) {
  if (segments.length < 2) return undefined;
  return segmentIndex === 0 ? segments.at(-1)?.arrivalStation : segments[0]?.departureStation;
}

export const newDepartures = ({ served, target, network }: StationChoice) =>
  served.filter(station =>
    target
      ? recordOf(network, station)?.connectedStations?.includes(target.UICStationCode)
      : station.connectedStations?.length > 0,
  );

export function newArrivals(
  { served, target, network }: StationChoice,
  origin?: Connections | null,
) {
  const from = origin && target ? recordOf(network, target) : origin;
  return served.filter(({ UICStationCode }) => from?.connectedStations?.includes(UICStationCode));
}

export function getSelectedStations(
  segment: Segment | undefined,
  served: StationRecord[],
): SelectedStations {
  if (!segment)
    return {
      canUpdateDepartureStation: false,
      canUpdateArrivalStation: false,
      disruptedStation: '',
    };

  const departureStation = recordOf(served, segment.departureStation);
  const arrivalStation = recordOf(served, segment.arrivalStation);
  return {
    canUpdateDepartureStation: !departureStation,
    canUpdateArrivalStation: !arrivalStation,
    departureStation,
    arrivalStation,
    disruptedStation: (departureStation ? segment.arrivalStation : segment.departureStation).name,
  };
}
