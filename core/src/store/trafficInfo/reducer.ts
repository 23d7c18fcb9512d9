/*
 * Holds the latest train search: a fetch marks it as loading and records its values, and the
 * fetched action settles it.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { TrafficInfoService } from '../../api/records';
import { loading, settled, type RequestState } from '../request';
import {
  fetchedTrafficInfoAction,
  fetchTrafficInfoAction,
  type TrafficInfoParams,
} from './actions';

interface TrafficInfoState extends RequestState<TrafficInfoService[]> {
  data: TrafficInfoService[];
  params?: TrafficInfoParams;
}

export const INITIAL_STATE: TrafficInfoState = { data: [] };

export const trafficInfoReducer = createReducer(INITIAL_STATE, builder => {
  // `params` comes after the spread, so the new search values replace those of the search before.
  builder.addCase(fetchTrafficInfoAction, (state, { payload }) => ({
    ...loading(state),
    params: payload,
  }));
  builder.addCase(fetchedTrafficInfoAction, (state, result) => settled(state, result));
});
