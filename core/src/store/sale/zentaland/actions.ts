import { createAction } from '@reduxjs/toolkit';
import type { Day, PriceMap, StationRecord } from '../../../api/records';
import type { Traveler } from '../../../booking/travelers';
import { createActionWithCallback, createResultAction } from '../../actions';

export interface ZentalandRequestParams {
  origin: StationRecord;
  /** Empty for "any day". */
  outboundDate: Day;
  inboundDate?: Day | null;
  passengers: Traveler[];
  nbAnimal: number;
  nbBabies: number;
}

export interface ZentalandFilter {
  canClassicSpeed: boolean;
  canHighSpeed: boolean;
  withMonoSegmentOnly: boolean;
  maxPrice: number;
}

export const fetchZentaland = createActionWithCallback()(
  'zentaland/fetch',
  (params: ZentalandRequestParams, linesIds: readonly string[]) => ({
    payload: { params, linesIds },
  }),
);
export const fetchedZentaland = createResultAction<PriceMap>('zentaland/fetched');

export const setZentalandFilters = createAction<Partial<ZentalandFilter>>('zentaland/setFilters');
