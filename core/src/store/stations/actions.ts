import { createAction } from '@reduxjs/toolkit';
import type { StationRecord } from '../../api/records';
import { createResultAction } from '../actions';

export const fetchStations = createAction(
  'stations/fetch',
  (origin?: string, destination?: string) => ({ payload: { origin, destination } }),
);
export const fetchedStations = createResultAction<StationRecord[]>('stations/fetched');
