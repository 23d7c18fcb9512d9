import type {
  Day,
  DayPrice,
  Direction,
  JourneySearchServices,
  StationRecord,
} from '#core/api/records';
import { byDirection, DIRECTIONS } from '#core/booking/directions';
import { DEFAULT_BEST_PRICES_DAYS_AMPLITUDE } from '#core/constants/searchRanges';
import type { Result } from '#core/store/actions';
import type { RequestState } from '#core/store/request';
import { getDateRangeAround } from '#core/utils/time/date';
import { byDate, type DayPrices } from '../searchResult';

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

export type BestPrices = Partial<Record<Direction, DayPrice[]>>;

export type FoundJourneys = Partial<JourneySearchServices>;

export interface VireloMessage {
  /** The card, as a JSON text. */
  message: string;
  modalImgUrl: string;
  modalContent: string;
  modalTitle: string;
}

/** The card of the promoted offer, and what its modal shows. */
export interface VireloCmsData extends Omit<VireloMessage, 'message'> {
  title?: string;
  subtitle?: string;
  imgUrl?: string;
  backgroundTheme?: 'primary' | 'secondary';
  hasNew?: boolean;
  hasCo2?: boolean;
  hasButton?: boolean;
  buttonLabel?: string;
}

interface Results {
  services: Partial<JourneySearchServices>;
  bestPrices: Partial<Record<Direction, DayPrices>>;
  vireloCmsData: Partial<Record<Direction, VireloCmsData>>;
}

export interface SearchState<Params> extends RequestState<Results> {
  /** The parameters of the last successful search, to which the results belong. */
  params?: Params;
  /** Those of a search that is running or has failed. A success moves them to `params`. */
  asked?: Params;
  data: Results;
}

export const NO_RESULTS: Results = {
  services: { outbound: [] },
  bestPrices: { outbound: {} },
  vireloCmsData: {},
};

/** The days around each searched date, shown while their prices are on their way. */
export const daysWithoutPrice = (params: SearchedTrip) =>
  byDirection(direction => {
    const day = dateOf(params, direction);
    try {
      return day
        ? byDate(getDateRangeAround(day, amplitudeOf(params)).map(date => ({ date })))
        : undefined;
    } catch {
      // A day that does not exist is for the back end to refuse.
      return undefined;
    }
  });

export function startSearch<Params extends SearchedTrip>(
  state: SearchState<Params>,
  params: Params,
) {
  state.status = 'loading';
  state.error = undefined;
  state.asked = params;
  state.data.bestPrices = daysWithoutPrice(params);
}

export function takeJourneys<Params extends SearchedTrip | undefined>(
  state: SearchState<Params>,
  { payload, error, meta }: Result<FoundJourneys> & { meta: { params: Params } },
) {
  state.status = error ? 'error' : 'success';
  state.error = error ? payload : undefined;
  if (error) return;

  state.params = meta.params;
  delete state.asked;
  state.data.services = payload;
  if (meta.params) state.data.bestPrices = daysWithoutPrice(meta.params);
}

/** The trains do not wait for the prices of the days around. */
export function takeBestPrices(
  { status, data }: SearchState<unknown>,
  { payload }: { payload: BestPrices },
) {
  // The traveller may have left the search meanwhile, or sent another one.
  if (status !== 'success') return;

  // The back end may leave out days, but the searched day must stay in the middle.
  for (const direction of DIRECTIONS) {
    const prices = payload[direction];
    if (prices) data.bestPrices[direction] = { ...data.bestPrices[direction], ...byDate(prices) };
  }
}

export function takeVireloMessage(
  { data: { vireloCmsData } }: SearchState<unknown>,
  { payload: { data, direction } }: { payload: { data?: VireloMessage; direction: Direction } },
) {
  vireloCmsData[direction] = data && (parseCard(data) ?? vireloCmsData[direction]);
}

function parseCard({ message, ...modal }: VireloMessage): VireloCmsData | undefined {
  try {
    return { ...JSON.parse(message), ...modal };
  } catch (failure) {
    console.error(`RESULT_VIRELO json message : ${message} appears to be invalid :`, failure);
    return undefined;
  }
}
