import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { CheckConnectResult } from '../../api/records';
import { loading, settled, type RequestState } from '../request';
import {
  checkedMailVarnConnect,
  checkMailVarnConnect,
  createdConnectUrl,
  getCreateConnectUrl,
} from './actions';

/** Status and error are those of whichever of the two requests ended last. */
type VarnConnectState = Omit<RequestState<never>, 'data'> & {
  data: { checkMailVarnConnect?: CheckConnectResult; createConnectUrl?: string };
};

export const INITIAL_STATE: VarnConnectState = { data: {} };

export const varnConnectReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(checkedMailVarnConnect, (state, result) => ({
    ...settled(state, result),
    data: { ...state.data, checkMailVarnConnect: result.error ? undefined : result.payload },
  }));
  builder.addCase(createdConnectUrl, (state, result) => ({
    ...settled(state, result),
    data: {
      ...state.data,
      createConnectUrl: result.error ? undefined : result.payload.createConnectUrl,
    },
  }));
  builder.addMatcher(isAnyOf(checkMailVarnConnect, getCreateConnectUrl), loading);
});
