import type { Day, Direction, StationRecord } from '#core/api/records';
import { DEFAULT_BEST_PRICES_DAYS_AMPLITUDE } from '#core/constants/searchRanges';

/** The parameters that a sale search and an exchange search share. */
export interface SearchedTrip {
  origin: StationRecord;
  destination: StationRecord;
  outboundDate?: Day;
  inboundDate?: Day | null;
  bestPricesDaysAmplitude?: number;
}

export const dateOf = (params: SearchedTrip | undefined, direction: Direction) =>
  params?.[`${direction}Date`] || undefined;

export const amplitudeOf = ({ bestPricesDaysAmplitude }: SearchedTrip) =>
  bestPricesDaysAmplitude || DEFAULT_BEST_PRICES_DAYS_AMPLITUDE;
