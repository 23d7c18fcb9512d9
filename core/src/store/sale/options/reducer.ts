import { createReducer } from '@reduxjs/toolkit';
import type { Direction, ProductSearchResponse } from '../../../api/records';
import type { RequestState } from '../../request';
import { cancelledSale } from '../actions';
import { fetchedOptions, fetchOptions } from './actions';

export type OptionsState = Record<Direction, RequestState<ProductSearchResponse>>;

export const INITIAL_STATE: OptionsState = { outbound: {}, inbound: {} };

export const optionsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchOptions, (state, { payload: direction }) => {
    state[direction].status = 'loading';
  });
  builder.addCase(fetchedOptions, (state, { payload, error }) => {
    state[payload.direction] = error
      ? { ...state[payload.direction], status: 'error', error: payload.data }
      : { status: 'success', data: payload.data };
  });
  builder.addCase(cancelledSale, () => INITIAL_STATE);
});
