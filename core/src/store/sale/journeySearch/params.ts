import type { Day, StationRecord } from '../../../api/records';
import type { Traveler } from '../../../booking/travelers';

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
  /** The target named by the link that started the search. */
  target?: string;
  /** The days on each side of a searched date whose best prices are shown: 1 to 10. */
  bestPricesDaysAmplitude?: number;
}
