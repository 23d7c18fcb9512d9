/*
 * Keeps the result of a train search in the store, together with the search values and the request
 * status. A fetch action first reaches the reducer, which marks the request as loading and stores
 * the payload. The saga then asks the API and hands its outcome to `settle` with the fetched
 * action, which the reducer folds into the same state. Screens read that state through the
 * selectors in `TrafficInfo`.
 */
import { createReducer } from '@reduxjs/toolkit';
import { takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { ServicesQuery } from '#core/api/operations/data';
import type { TrafficInfoService } from '#core/api/records';
import { askPublicly } from './APIAuth';
import { asPayload, createActionWithCallback, createResultAction } from './actions';
import { loading, settled, type RequestState } from './request';
import { bodyOf } from './responses';
import { sagaWithCallback } from './saga';
import { settle } from './settle';
import type { RootState } from './state';

export type { TrafficInfoService };
export type { TrafficInfoBadge } from '#core/booking/trafficInfo';
export type TrafficInfoParams = ServicesQuery;

export enum TrafficInfoActionTypes {
  FETCH = 'traffic-info/fetch',
  FETCHED = 'traffic-info/fetched',
}

export const fetchTrafficInfoAction = createActionWithCallback()(
  TrafficInfoActionTypes.FETCH,
  asPayload<TrafficInfoParams>,
);
export const fetchedTrafficInfoAction = createResultAction<TrafficInfoService[]>(
  TrafficInfoActionTypes.FETCHED,
);

interface TrafficInfoState extends RequestState<TrafficInfoService[]> {
  /**
   * Required here, so a reader gets an array even before the first fetch.
   */
  data: TrafficInfoService[];
  /**
   * Undefined until the first fetch.
   */
  params?: TrafficInfoParams;
}

const INITIAL_STATE: TrafficInfoState = { data: [] };

export const trafficInfoReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchTrafficInfoAction, (state, { payload }) => ({
    ...loading(state),
    params: payload,
  }));
  builder.addCase(fetchedTrafficInfoAction, (state, result) => settled(state, result));
});

export function* watchTrafficInfo() {
  // A new search cancels one that is still running, so a late answer to old values cannot replace
  // the newer list.
  yield takeLatest(fetchTrafficInfoAction.type, sagaWithCallback(searchTraffic));
}

function* searchTraffic(action: ReturnType<typeof fetchTrafficInfoAction>) {
  // `findTrains(action)` only creates the generator; its request starts when `settle` runs it.
  yield* settle(fetchedTrafficInfoAction, findTrains(action));
}

function* findTrains({ payload }: ReturnType<typeof fetchTrafficInfoAction>) {
  const response = yield* askPublicly((token, language) =>
    getApi().getServicesInfo(payload, language, token),
  );
  // No body means no train.
  return bodyOf(response) || [];
}

export const TrafficInfo = {
  actions: { fetchTrafficInfoAction, fetchedTrafficInfoAction },
  selectors: {
    getTrafficInfoSelector: (state: RootState) => state.trafficInfo.data,
    getTrafficInfoStatusSelector: (state: RootState) => state.trafficInfo.status,
    getTrafficInfoErrorSelector: (state: RootState) => state.trafficInfo.error,
    getTrafficInfoParamsSelector: (state: RootState) => state.trafficInfo.params,
  },
};
