import dayjs from 'dayjs';
import type { Day, StationRecord } from '../../api/records';
import { DATE_PARSING_FORMAT } from '../../constants/general';
import { now } from '../../utils/time/clock';
import { ttSelector } from '../locale/selectors';
import { createSelector } from '../selectors';
import { stationsMapSelector } from '../stations/selectors';
import { searchHistorySlice } from './slices';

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
export const searchHistorySelector = createSelector(
  searchHistorySlice,
  stationsMapSelector,
  ttSelector,
  ({ searchHistory }, stations, tt) =>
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
          .map(day => dayjs(day).format(tt('date.formats.withoutYear')))
          .join(' - '),
      };
    }),
);

const shortName = ({ synonyms, name }: StationRecord) => synonyms?.[0] || name;

function notBeforeToday(day?: Day | null) {
  if (!day) return undefined;
  return dayjs(day).isBefore(now()) ? dayjs(now()).format(DATE_PARSING_FORMAT) : day;
}
