import type { RootState } from '../state';

export const userFlagsSlice = (state: RootState) => state.userFlags;
