import type { StationRecord } from '#core/api/records';
import { createSelector, selectorFactory } from '#core/store/selectors';
import { getNearbyStations, type Position } from './nearby';
import { getStationsSortedByAgglomeration, stationMapper } from './order';
import * as relations from './relations';
import type { RootState } from '#core/store/state';
import { stations as slice } from './slice';

/** A station that the traveller may not have chosen yet. */
type Chosen<Field extends keyof StationRecord> = Pick<StationRecord, Field> | null | undefined;

export const { statusSelector, errorSelector } = slice.selectors;

/** Without stations, nobody can search. An old list serves until a new one has come. */
export const areStationsMissingSelector = (state: RootState) =>
  statusSelector(state) === 'error' && slice.selectors.dataSelector(state).length === 0;

export const stationsMapSelector = createSelector(slice.selectors.dataSelector, data =>
  stationMapper({ data }),
);

export const stationsSortedByAgglomerationSelector = createSelector(
  stationsMapSelector,
  getStationsSortedByAgglomeration,
);

export const stationsSelector = stationsSortedByAgglomerationSelector;

export const stationByUICCodeSelector = selectorFactory((code?: string | null) =>
  createSelector(stationsMapSelector, map => (code ? map.get(code)?.station : undefined)),
);

const withoutAgglomerations = (stations: StationRecord[]) =>
  stations.filter(station => !station.isAgglomeration);

export const originStationsSelector = createSelector(stationsSelector, stations =>
  stations.filter(station => station.connectedStations?.length > 0),
);

export const originStationsAgglomerationFreeSelector = createSelector(
  originStationsSelector,
  withoutAgglomerations,
);

export const topOriginStationsSelector = createSelector(originStationsSelector, origins =>
  origins.filter(station => station.topOrigin),
);

export const nearbyOriginStationsSelector = (position?: Position | null) =>
  createSelector(stationsSelector, stations => getNearbyStations(stations, position));

export const destinationStationsSelector = selectorFactory((origin?: Chosen<'connectedStations'>) =>
  createSelector(stationsSelector, stations =>
    origin ? relations.filterDestinationStations(origin, stations) : [],
  ),
);

export const destinationAgglomerationFreeSelector = (origin?: Chosen<'connectedStations'>) =>
  createSelector(destinationStationsSelector(origin), withoutAgglomerations);

export const topDestinationStationsSelector = (origin?: Chosen<'topDestination'>) =>
  createSelector(stationsSelector, stations =>
    relations.stationsWithCodes(origin?.topDestination, stations),
  );

export const nearbyDestinationStationsSelector = (
  position?: Position | null,
  origin?: Chosen<'connectedStations'>,
) =>
  createSelector(destinationStationsSelector(origin), destinations =>
    getNearbyStations(destinations, position),
  );

const reaches = (from: Chosen<'connectedStations'>, to: Chosen<'UICStationCode'>) =>
  !!to && !!from?.connectedStations?.includes(to.UICStationCode);

export const canSwapStationsSelector =
  (origin?: Chosen<'UICStationCode'>, destination?: Chosen<'connectedStations'>) =>
  (_state: unknown) =>
    reaches(destination, origin);

export const getExtendedSearchStation = (station?: Chosen<'parent' | 'isAgglomeration'>) =>
  createSelector(stationsSelector, stations =>
    relations.getExtendedSearchStation(stations, station),
  );

/** The origins that share the station's agglomeration, and that agglomeration itself. */
export const ASOriginModificationStationsSelector = (station?: Chosen<'parent'>) =>
  createSelector(originStationsSelector, origins =>
    origins.filter(
      ({ parent, UICStationCode }) =>
        station && (parent === station.parent || UICStationCode === station.parent),
    ),
  );

export const AfterSaleModificationConnectedStationsSelector = selectorFactory(
  (station?: Chosen<'parent'>, other?: Chosen<'UICStationCode'>) =>
    createSelector(ASOriginModificationStationsSelector(station), origins =>
      origins.filter(origin => reaches(origin, other)),
    ),
);
