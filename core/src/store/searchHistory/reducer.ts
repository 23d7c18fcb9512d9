import { createReducer } from '@reduxjs/toolkit';
import type { Day } from '../../api/records';
import { isSameData } from '../../utils/isSameData';
import { fetchJourneys } from '../sale/journeySearch/actions';

const MAX_ENTRIES = 3;

export interface SearchHistoryEntry {
  originUIC: string;
  destinationUIC: string;
  outboundDate?: Day;
  inboundDate?: Day | null;
}

/** Newest first. */
export const INITIAL_STATE: { searchHistory: SearchHistoryEntry[] } = { searchHistory: [] };

export const searchHistoryReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchJourneys, (state, { payload, meta }) => {
    if (!meta.saveInHistory) return;

    const entry = {
      originUIC: payload.origin.UICStationCode,
      destinationUIC: payload.destination.UICStationCode,
      outboundDate: payload.outboundDate,
      inboundDate: payload.inboundDate,
    };
    const others = state.searchHistory.filter(other => !isSameData(other, entry));
    state.searchHistory = [entry, ...others].slice(0, MAX_ENTRIES);
  });
});
