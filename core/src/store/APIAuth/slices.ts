import type { RootState } from '../state';

export const APIAuthSlice = (state: RootState) => state.APIAuth;
