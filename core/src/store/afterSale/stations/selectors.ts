import type { Direction, StationRecord } from '../../../api/records';
import {
  getSelectedStations,
  newArrivals,
  newDepartures,
} from '../../../booking/afterSale/stationChange';
import { createSelector, selectorFactory } from '../../selectors';
import type { RootState } from '../../state';
import { getStationsSortedByAgglomeration, stationMapper } from '../../stations/order';
import { stationsSelector as networkSelector } from '../../stations/selectors';
import { bookingSegmentByDirectionAndIndexSelector } from '../booking/selectors/record';
import { stationsSlice } from './slices';

export const statusSelector = (state: RootState) => stationsSlice(state).status;
export const errorSelector = (state: RootState) => stationsSlice(state).error;

export const stationsSelector = createSelector(
  (state: RootState) => stationsSlice(state).data.publicStations,
  data => getStationsSortedByAgglomeration(stationMapper({ data })),
);

const choiceSelector = createSelector(
  stationsSelector,
  (state: RootState) => stationsSlice(state).data.targetStation,
  networkSelector,
  (served, target, network) => ({ served, target, network }),
);

export const originStationsSelector = createSelector(choiceSelector, newDepartures);

export const destinationStationsSelector = selectorFactory(
  (origin?: Pick<StationRecord, 'connectedStations'> | null) =>
    createSelector(choiceSelector, choice => newArrivals(choice, origin)),
);

export const selectedStationsSelector = selectorFactory(
  (direction: Direction, segmentIndex: number) =>
    createSelector(
      bookingSegmentByDirectionAndIndexSelector(direction, segmentIndex),
      stationsSelector,
      getSelectedStations,
    ),
);
