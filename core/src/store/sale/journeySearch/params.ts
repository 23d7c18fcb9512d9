import type { Day, Direction, StationRecord } from '../../../api/records';
import type { Traveler } from '../../../booking/travelers';
import { DEFAULT_BEST_PRICES_DAYS_AMPLITUDE } from '../../../constants/searchRanges';

export interface JourneySearchParams {
  origin: StationRecord;
  destination: StationRecord;
  outboundDate: Day;
  /** Empty or unset for a one-way search. */
  inboundDate?: Day | null;
  passengers: Traveler[];
  nbAnimal?: number;
  nbBabies?: number;
  email?: string;
  isComparePrices?: boolean;
  /** What the link that started the search names as its target. */
  target?: string;
  /** The days on each side of a searched date whose best prices are shown: 1 to 10. */
  bestPricesDaysAmplitude?: number;
}

export const dateOf = (params: JourneySearchParams | undefined, direction: Direction) =>
  params?.[`${direction}Date`] || undefined;

export const amplitudeOf = ({ bestPricesDaysAmplitude }: JourneySearchParams) =>
  bestPricesDaysAmplitude || DEFAULT_BEST_PRICES_DAYS_AMPLITUDE;
