import { createReducer } from '@reduxjs/toolkit';
import { reset as resetErrors } from '../../errors';
import { loading, settled, type RequestState } from '../../request';
import { fetchedStations, fetchStations, type ServedStations } from './actions';

export type StationsState = RequestState<ServedStations> & { data: ServedStations };

export const INITIAL_STATE: StationsState = { data: { publicStations: [] } };

export const stationsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchStations, state => ({ ...loading(state), data: INITIAL_STATE.data }));
  builder.addCase(fetchedStations, settled);
  builder.addCase(resetErrors, () => INITIAL_STATE);
});
