import dayjs from 'dayjs';
import type { Direction, Service } from '#core/api/records';
import { extractGlobalTravelInfo } from '#core/booking/resultNotices';
import { isZentaSlow } from '#core/booking/trains';
import { DATE_PARSING_FORMAT } from '#core/constants/general';
import { JOURNEY_SEARCH_DAY_RANGE } from '#core/constants/searchRanges';
import { minuteSelector } from '#core/store/resume';
import { createClockSelector, createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { getExtendedSearchStation } from '#core/store/stations/relations';
import { stationsSelector } from '#core/store/stations/selectors';
import { getTodayFormatted } from '#core/utils/time/date';
import type { DayPrices } from '../searchResult';
import { dateOf, type SearchedTrip, type SearchState } from './results';

const NO_PRICES: DayPrices = {};

export const hasSlowTrain = ({ segments }: Service) => segments.some(isZentaSlow);

/** The sale and the after-sale name these alike, so that one hook can read either. */
export function searchSelectorsOf<Params extends SearchedTrip>(
  slice: (state: RootState) => SearchState<Params>,
) {
  const paramsSelector = (state: RootState) => slice(state).params;
  const currentSearchSelector = (state: RootState) => slice(state).asked ?? slice(state).params;
  const responseSelector = (state: RootState) => slice(state).data.services;
  const foundSelector = (direction: Direction) => (state: RootState) =>
    responseSelector(state)[direction] ?? undefined;
  const bestPricesSelector = (direction: Direction) => (state: RootState) =>
    slice(state).data.bestPrices[direction] ?? NO_PRICES;

  return {
    journeySearchStatusSelector: (state: RootState) => slice(state).status,
    journeySearchErrorSelector: (state: RootState) => slice(state).error,
    journeySearchParamsSelector: paramsSelector,
    /** What forms, results and the price table show, and what each change of the search starts from. */
    currentSearchSelector,
    journeySearchHasInboundSelectedSelector: (state: RootState) =>
      !!paramsSelector(state)?.inboundDate,
    extendedSearchStationsSelector: createSelector(
      currentSearchSelector,
      stationsSelector,
      (params, stations) => {
        const origin = getExtendedSearchStation(stations, params?.origin);
        const destination = getExtendedSearchStation(stations, params?.destination);
        return origin || destination ? { origin, destination } : undefined;
      },
    ),
    serviceTypeSearchResultIsMixed: selectorFactory((direction: Direction) =>
      createSelector(foundSelector(direction), services => !!services?.some(hasSlowTrain)),
    ),
    globalTravelInfoSelector: selectorFactory((direction: Direction) =>
      createSelector(foundSelector(direction), extractGlobalTravelInfo),
    ),
    blocsCmsSelector: selectorFactory((direction: Direction) =>
      createSelector(responseSelector, ({ blocsCmsOutbound, blocsCmsInbound }) =>
        direction === 'outbound' ? blocsCmsOutbound : (blocsCmsInbound ?? []),
      ),
    ),
    vireloCmsDataSelector: selectorFactory(
      (direction: Direction) => (state: RootState) => slice(state).data.vireloCmsData[direction],
    ),
    journeySearchBestPricesByDirectionSelector: selectorFactory(bestPricesSelector),
    journeySearchNextDateSelector: selectorFactory((direction: Direction) =>
      createSelector(currentSearchSelector, search => nextDateOf(search, direction)),
    ),
    journeySearchPreviousDateSelector: selectorFactory((direction: Direction) =>
      createClockSelector(currentSearchSelector, minuteSelector, search =>
        previousDateOf(search, direction),
      ),
    ),
  };
}

const shifted = (day: string, days: number) =>
  dayjs(day).add(days, 'day').format(DATE_PARSING_FORMAT);

function nextDateOf(params: SearchedTrip | undefined, direction: Direction) {
  const day = dateOf(params, direction);
  return day && shifted(day, JOURNEY_SEARCH_DAY_RANGE);
}

/** Never in the past, and for the return never before the outbound day. */
function previousDateOf(params: SearchedTrip | undefined, direction: Direction) {
  const day = dateOf(params, direction);
  if (!day) return undefined;

  const floor = direction === 'inbound' ? dateOf(params, 'outbound') : undefined;
  return [shifted(day, -JOURNEY_SEARCH_DAY_RANGE), getTodayFormatted(), floor ?? ''].sort().at(-1);
}
