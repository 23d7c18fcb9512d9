import { createReducer } from '@reduxjs/toolkit';
import type { Token } from '../../api/records';
import { tokenRefused } from '../APIAuth/actions';
import { loading, restarted, settled, type RequestState } from '../request';
import { checkCard, checkedCard, logged, login, type CardCheck } from './actions';

/** The service that checks cards has a login of its own. Status and error serve both. */
export const INITIAL_STATE: RequestState<CardCheck> & { token?: Token } = {};

export const checkCardReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(login, state => ({ ...restarted(state), token: undefined }));
  builder.addCase(logged, (state, result) => ({
    ...settled(state, result),
    data: state.data,
    token: result.error ? undefined : result.payload,
  }));
  builder.addCase(tokenRefused, (state, { payload }) =>
    state.token?.token === payload.token ? { ...state, token: undefined } : state,
  );
  builder.addCase(checkCard, loading);
  builder.addCase(checkedCard, (state, result) => settled(state, result));
});
