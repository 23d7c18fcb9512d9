import { createReducer } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import type { Day, StationRecord } from '#core/api/records';
import { DAY_AND_MONTH_FORMAT } from '#core/constants/general';
import { isSameData } from '#core/utils/isSameData';
import { futureDateOrToday } from '#core/utils/time/date';
import { fetchJourneys } from './sale/journeySearch/state';
import { minuteSelector } from './resume';
import { createClockSelector } from './selectors';
import type { RootState } from './state';
import { stationsMapSelector } from './stations/selectors';

const MAX_ENTRIES = 3;

interface SearchHistoryEntry {
  originUIC: string;
  destinationUIC: string;
  outboundDate?: Day;
  inboundDate?: Day | null;
}

/** Newest first. */
const INITIAL_STATE: { searchHistory: SearchHistoryEntry[] } = { searchHistory: [] };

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

const searchHistorySlice = (state: RootState) => state.searchHistory;

export interface SearchHistoryItem {
  key: string;
  originStation: StationRecord;
  destinationStation: StationRecord;
  inFutureOutboundDate?: Day;
  inFutureInboundDate?: Day;
  originDestinationName: string;
  formattedDate: string;
}

/** Leaves out a search whose stations are no longer served. */
const searchHistorySelector = createClockSelector(
  searchHistorySlice,
  stationsMapSelector,
  minuteSelector,
  ({ searchHistory }, stations) =>
    searchHistory.flatMap((entry): SearchHistoryItem | [] => {
      const { originUIC, destinationUIC, outboundDate, inboundDate } = entry;
      const originStation = stations.get(originUIC)?.station;
      const destinationStation = stations.get(destinationUIC)?.station;
      if (!originStation || !destinationStation) return [];

      return {
        key: [outboundDate, inboundDate, originUIC, destinationUIC].join(';'),
        originStation,
        destinationStation,
        inFutureOutboundDate: notBeforeToday(outboundDate),
        inFutureInboundDate: notBeforeToday(inboundDate),
        originDestinationName: [originStation, destinationStation].map(shortName).join(' - '),
        formattedDate: [outboundDate, inboundDate]
          .filter(Boolean)
          .map(day => dayjs(day).format(DAY_AND_MONTH_FORMAT))
          .join(' - '),
      };
    }),
);

const shortName = ({ synonyms, name }: StationRecord) => synonyms?.[0] || name;

const notBeforeToday = (day?: Day | null) => (day ? futureDateOrToday(day) : undefined);

export const SearchHistory = { selectors: { searchHistorySelector } };
