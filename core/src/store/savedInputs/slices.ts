import type { RootState } from '../state';

export const savedInputsSlice = (state: RootState) => state.savedInputs;
