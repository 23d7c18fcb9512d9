/*
 * Reads the parts of the traffic info state; status, error and params may be undefined before the
 * first fetch.
 */
import type { RootState } from '../state';

export const getTrafficInfoSelector = (state: RootState) => state.trafficInfo.data;
export const getTrafficInfoStatusSelector = (state: RootState) => state.trafficInfo.status;
export const getTrafficInfoErrorSelector = (state: RootState) => state.trafficInfo.error;
export const getTrafficInfoParamsSelector = (state: RootState) => state.trafficInfo.params;
