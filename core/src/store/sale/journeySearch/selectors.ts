import dayjs from 'dayjs';
import type { Direction, Service } from '../../../api/records';
import { extractGlobalTravelInfo, extractResBannerInfo } from '../../../booking/resultNotices';
import { isZentaSlow } from '../../../booking/trains';
import { DATE_PARSING_FORMAT } from '../../../constants/general';
import { JOURNEY_SEARCH_DAY_RANGE } from '../../../constants/searchRanges';
import { getTodayFormatted } from '../../../utils/date';
import { createSelector, selectorFactory } from '../../selectors';
import type { RootState } from '../../state';
import { getExtendedSearchStation } from '../../stations/relations';
import { stationsMapSelector, stationsSelector } from '../../stations/selectors';
import type { DayPrices } from '../searchResult';
import { userSelectionSlice } from '../userSelection/slices';
import { withParentOrigin } from '../withParentOrigin';
import { dateOf } from './params';
import { journeySearchSlice } from './slices';

export const journeySearchStatusSelector = (state: RootState) => journeySearchSlice(state).status;
export const journeySearchErrorSelector = (state: RootState) => journeySearchSlice(state).error;
export const journeySearchParamsSelector = (state: RootState) => journeySearchSlice(state).params;

export const zentalandJourneySearchParamsSelector = createSelector(
  journeySearchParamsSelector,
  stationsMapSelector,
  (params, stations) => withParentOrigin(params, stations),
);

export const journeySearchHasInboundSelectedSelector = (state: RootState) =>
  !!journeySearchParamsSelector(state)?.inboundDate;

export const journeySearchTargetParameterSelector = (state: RootState) =>
  journeySearchParamsSelector(state)?.target;

export const extendedSearchStationsSelector = createSelector(
  journeySearchParamsSelector,
  stationsSelector,
  (params, stations) => {
    const origin = getExtendedSearchStation(stations, params?.origin);
    const destination = getExtendedSearchStation(stations, params?.destination);
    return origin || destination ? { origin, destination } : undefined;
  },
);

const answerSelector = (state: RootState) => journeySearchSlice(state).data.services;

const foundServicesSelector = (direction: Direction) => (state: RootState) =>
  answerSelector(state)[direction] ?? undefined;

/** For a return on the same day: when the chosen outbound train arrives. */
function sameDayArrivalSelector(state: RootState) {
  const params = journeySearchParamsSelector(state);
  return params && params.outboundDate === params.inboundDate
    ? userSelectionSlice(state).outbound.service?.arrivalStation.arrivalTimestamp
    : undefined;
}

export const journeySearchServicesByDirectionSelector = selectorFactory((direction: Direction) =>
  createSelector(
    foundServicesSelector(direction),
    (state: RootState) => (direction === 'inbound' ? sameDayArrivalSelector(state) : undefined),
    (services = [], arrival): Service[] =>
      arrival
        ? services.filter(({ departureStation }) =>
            dayjs(departureStation.departureTimestamp).isAfter(arrival),
          )
        : services,
  ),
);

const hasSlowTrain = ({ segments }: Service) => segments.some(isZentaSlow);

export const serviceTypeSearchResultIsMixed = selectorFactory((direction: Direction) =>
  createSelector(foundServicesSelector(direction), services => !!services?.some(hasSlowTrain)),
);

const someServiceSelector = (fits: (service: Service) => boolean) =>
  selectorFactory((direction: Direction) =>
    createSelector(journeySearchServicesByDirectionSelector(direction), services =>
      services.some(fits),
    ),
  );

export const journeySearchHasZentaLCByDirectionSelector = someServiceSelector(hasSlowTrain);

export const hasVedereviroDirectSelector = someServiceSelector(
  ({ vedereviro }) => vedereviro?.canVedereviroDirect,
);

export const hasVedereviroStandardSelector = someServiceSelector(
  ({ vedereviro }) => vedereviro?.canVedereviro && !vedereviro.canVedereviroDirect,
);

export const globalTravelInfoSelector = selectorFactory((direction: Direction) =>
  createSelector(foundServicesSelector(direction), extractGlobalTravelInfo),
);

export const resBannerSelector = selectorFactory((direction: Direction) =>
  createSelector(foundServicesSelector(direction), extractResBannerInfo),
);

export const shouldShowComparisonPopUpSelector = (state: RootState) =>
  answerSelector(state).popOffer ?? false;

export const blocsCmsSelector = selectorFactory((direction: Direction) =>
  createSelector(answerSelector, ({ blocsCmsOutbound, blocsCmsInbound }) =>
    direction === 'outbound' ? blocsCmsOutbound : (blocsCmsInbound ?? []),
  ),
);

export const nextDepartureSelector = selectorFactory((direction: Direction) =>
  createSelector(answerSelector, ({ nextDepartureOutbound, nextDepartureInbound }) =>
    direction === 'outbound' ? nextDepartureOutbound : nextDepartureInbound,
  ),
);

export const vireloCmsDataSelector = selectorFactory(
  (direction: Direction) => (state: RootState) =>
    journeySearchSlice(state).data.vireloCmsData[direction],
);

const NO_PRICES: DayPrices = {};

export const journeySearchBestPricesByDirectionSelector = selectorFactory(
  (direction: Direction) => (state: RootState) =>
    journeySearchSlice(state).data.bestPrices[direction] ?? NO_PRICES,
);

const shifted = (day: string, days: number) =>
  dayjs(day).add(days, 'day').format(DATE_PARSING_FORMAT);

export const journeySearchNextDateSelector = selectorFactory((direction: Direction) =>
  createSelector(journeySearchParamsSelector, params => {
    const day = dateOf(params, direction);
    return day && shifted(day, JOURNEY_SEARCH_DAY_RANGE);
  }),
);

/** Never in the past, and for the return never before the outbound day. */
export const journeySearchPreviousDateSelector = selectorFactory((direction: Direction) =>
  createSelector(journeySearchParamsSelector, params => {
    const day = dateOf(params, direction);
    if (!day) return undefined;

    const floor = direction === 'inbound' ? dateOf(params, 'outbound') : undefined;
    return [shifted(day, -JOURNEY_SEARCH_DAY_RANGE), getTodayFormatted(), floor ?? '']
      .sort()
      .at(-1);
  }),
);
