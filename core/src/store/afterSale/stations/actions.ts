import { createAction } from '@reduxjs/toolkit';
import type { BookedStation, Direction, StationRecord } from '../../../api/records';
import { createResultAction } from '../../actions';

export interface ServedStations {
  /** Where the booked train stops on its day. */
  publicStations: StationRecord[];
  /** The far end of a journey of several trains. */
  targetStation?: BookedStation;
}

export const fetchStations = createAction(
  'afterSale/stations/fetch',
  (direction: Direction, segmentIndex: number) => ({ payload: { direction, segmentIndex } }),
);
export const fetchedStations = createResultAction<ServedStations>('afterSale/stations/fetched');
