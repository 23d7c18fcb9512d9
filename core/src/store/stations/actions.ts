import { createAction } from '@reduxjs/toolkit';
import type { StationRecord } from '#core/api/records';
import { createResultAction } from '#core/store/actions';

export const fetchStations = createAction(
  'stations/fetch',
  (origin?: string, destination?: string) => ({ payload: { origin, destination } }),
);
export const fetchedStations = createResultAction<StationRecord[]>('stations/fetched');
