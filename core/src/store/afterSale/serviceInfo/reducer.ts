/*
 * Keeps the running information of each direction apart, so that loading or failing in one leaves
 * the other untouched.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { Direction, ServiceInfo } from '../../../api/records';
import type { RequestState } from '../../request';
import { clearServiceInfo, fetchedServiceInfo, fetchServiceInfo } from './actions';

/** How the trains of each journey are running. */
export type ServiceInfoState = Record<Direction, RequestState<ServiceInfo[]>>;

export const INITIAL_STATE: ServiceInfoState = { outbound: {}, inbound: {} };

export const serviceInfoReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchServiceInfo, (state, { payload: { direction } }) => {
    state[direction].status = 'loading';
  });
  builder.addCase(fetchedServiceInfo, (state, { payload: { data, direction } }) => {
    // After a failure the earlier list stays beside the error. A success builds a new entry, which
    // leaves no error behind.
    state[direction] =
      typeof data === 'string'
        ? { ...state[direction], status: 'error', error: data }
        : { status: 'success', data };
  });
  // Empties both directions at once.
  builder.addCase(clearServiceInfo, () => INITIAL_STATE);
});
