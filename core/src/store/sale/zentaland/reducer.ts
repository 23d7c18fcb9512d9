import { createReducer } from '@reduxjs/toolkit';
import type { PriceMap } from '../../../api/records';
import { loading, settled, type RequestState } from '../../request';
import {
  fetchedZentaland,
  fetchZentaland,
  setZentalandFilters,
  type ZentalandFilter,
  type ZentalandRequestParams,
} from './actions';

export interface ZentalandState extends RequestState<PriceMap> {
  filter: ZentalandFilter;
  /** The lines of the map's drawing. */
  linesIds?: readonly string[];
  /** The parameters of the last request. */
  params?: ZentalandRequestParams;
}

export const INITIAL_STATE: ZentalandState = {
  filter: {
    canClassicSpeed: true,
    canHighSpeed: true,
    withMonoSegmentOnly: false,
    maxPrice: Number.MAX_SAFE_INTEGER,
  },
};

export const zentalandReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchZentaland, (_, { payload }) => loading({ ...INITIAL_STATE, ...payload }));
  builder.addCase(fetchedZentaland, (state, result) =>
    settled({ ...state, data: undefined }, result),
  );
  builder.addCase(setZentalandFilters, ({ filter }, { payload }) => {
    Object.assign(filter, payload);
  });
});
