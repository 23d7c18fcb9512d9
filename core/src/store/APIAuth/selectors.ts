import type { RootState } from '../state';
import { APIAuthSlice } from './slices';

export const rootSelector = APIAuthSlice;
export const statusSelector = (state: RootState) => APIAuthSlice(state).status;
export const errorSelector = (state: RootState) => APIAuthSlice(state).error;
export const dataSelector = (state: RootState) => APIAuthSlice(state).data;
