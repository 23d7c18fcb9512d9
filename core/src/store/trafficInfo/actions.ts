/*
 * Defines the pair of actions for a train search: one carries the search values, the other its
 * result.
 */
import type { ServicesQuery } from '../../api/operations/data';
import type { TrafficInfoService } from '../../api/records';
import { asPayload, createActionWithCallback, createResultAction } from '../actions';

export type { TrafficInfoService };
export type { TrafficInfoBadge } from '../../utils/trafficInfo';
export type TrafficInfoParams = ServicesQuery;

export enum TrafficInfoActionTypes {
  FETCH = 'traffic-info/fetch',
  FETCHED = 'traffic-info/fetched',
}

/**
 * The payload is the query itself, which the worker passes to the API and the reducer keeps as
 * `params`.
 */
export const fetchTrafficInfoAction = createActionWithCallback()(
  TrafficInfoActionTypes.FETCH,
  asPayload<TrafficInfoParams>,
);
export const fetchedTrafficInfoAction = createResultAction<TrafficInfoService[]>(
  TrafficInfoActionTypes.FETCHED,
);
