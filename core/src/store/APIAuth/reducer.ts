import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { Token } from '../../api/records';
import { reset } from '../errors';
import { loading, settled, type RequestState } from '../request';
import { logged, login, logout, tokenRefused } from './actions';

export const INITIAL_STATE: RequestState<Token> = {};

export const APIAuthReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(login, () => loading(INITIAL_STATE));
  builder.addCase(logged, (_, result) => settled(INITIAL_STATE, result));
  builder.addCase(tokenRefused, (state, { payload }) =>
    state.data?.token === payload.token ? INITIAL_STATE : state,
  );
  builder.addMatcher(isAnyOf(logout, reset), () => INITIAL_STATE);
});
