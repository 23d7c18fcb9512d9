import type { RootState } from '../state';

export const searchHistorySlice = (state: RootState) => state.searchHistory;
