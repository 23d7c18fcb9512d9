import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Day, PriceMap, StationRecord } from '#core/api/records';
import type { Traveler } from '#core/booking/travelers';
import { createActionWithCallback, createResultAction } from '#core/store/actions';
import { loading, settled, type RequestState } from '#core/store/request';
import { createSelector } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import type { StationMap } from '#core/store/stations/order';
import { stationsMapSelector } from '#core/store/stations/selectors';
import { getAllEnabledLinesAndStationsFromOrigin } from './enabledLines';
import { stationPricesForFilter, type StationPrice } from './prices';

export interface ZentalandRequestParams {
  origin: StationRecord;
  /** Empty for "any day". */
  outboundDate: Day;
  inboundDate?: Day | null;
  passengers: Traveler[];
  nbAnimal: number;
  nbBabies: number;
}

export interface ZentalandFilter {
  canClassicSpeed: boolean;
  canHighSpeed: boolean;
  withMonoSegmentOnly: boolean;
  maxPrice: number;
}

export const fetchZentaland = createActionWithCallback()(
  'zentaland/fetch',
  (params: ZentalandRequestParams, linesIds: readonly string[]) => ({
    payload: { params, linesIds },
  }),
);
export const fetchedZentaland = createResultAction<PriceMap>('zentaland/fetched');

export const setZentalandFilters = createAction<Partial<ZentalandFilter>>('zentaland/setFilters');

interface ZentalandState extends RequestState<PriceMap> {
  filter: ZentalandFilter;
  /** The lines of the map's drawing. */
  linesIds?: readonly string[];
  /** The parameters of the last request. */
  params?: ZentalandRequestParams;
}

const INITIAL_STATE: ZentalandState = {
  filter: {
    canClassicSpeed: true,
    canHighSpeed: true,
    withMonoSegmentOnly: false,
    maxPrice: Number.MAX_SAFE_INTEGER,
  },
};

export const zentalandReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchZentaland, (_, { payload }) => loading({ ...INITIAL_STATE, ...payload }));
  builder.addCase(fetchedZentaland, (state, result) =>
    settled({ ...state, data: undefined }, result),
  );
  builder.addCase(setZentalandFilters, ({ filter }, { payload }) => {
    Object.assign(filter, payload);
  });
});

/** The price map identifies a city by its agglomeration, not by its stations. */
export function withParentOrigin<Params extends { origin: StationRecord }>(
  params: Params | undefined,
  stations: StationMap,
) {
  if (!params?.origin) return undefined;

  const parent = params.origin.parent && stations.get(params.origin.parent);
  return parent ? { ...params, origin: parent.station } : params;
}

const zentalandSlice = (state: RootState) => state.sale.zentaland;

export interface ZentalandEnabledLinesAndStations {
  enabledLinesIds: Set<string>;
  /** The points of these lines that have no price. */
  grayedStationsUics: Set<string>;
  /** By UIC code: the priced stations and the origin, which has no price. */
  enabledStationsWithPricesAndDates: Map<string, Pick<StationPrice, 'uic'> & Partial<StationPrice>>;
  absoluteMaxPrice: number;
  isEmpty: boolean;
}

const zentalandDataSelector = (state: RootState) => zentalandSlice(state).data;
const zentalandLinesIdsSelector = (state: RootState) => zentalandSlice(state).linesIds;
const zentalandRawFilterSelector = (state: RootState) => zentalandSlice(state).filter;
const originUicStationSelector = (state: RootState) => zentalandDataSelector(state)?.origin;

const zentalandRequestParamsSelector = createSelector(
  (state: RootState) => zentalandSlice(state).params,
  stationsMapSelector,
  (params, stations) => withParentOrigin(params, stations),
);

const stationPricesForFilterSelector = createSelector(
  zentalandDataSelector,
  zentalandRawFilterSelector,
  stationsMapSelector,
  (map, filter, stations) => map && stationPricesForFilter(map, filter, stations),
);

/** Its budget is never above the most expensive destination. */
const zentalandFilterSelector = createSelector(
  zentalandRawFilterSelector,
  stationPricesForFilterSelector,
  (filter, prices) =>
    prices ? { ...filter, maxPrice: Math.min(filter.maxPrice, prices.absoluteMaxPrice) } : filter,
);

const zentalandEnabledLinesAndStationsSelector = createSelector(
  stationPricesForFilterSelector,
  originUicStationSelector,
  zentalandLinesIdsSelector,
  zentalandRawFilterSelector,
  (prices, origin, linesIds, filter): ZentalandEnabledLinesAndStations | undefined => {
    if (!prices || !origin || !linesIds) return undefined;

    const { stationPrices, originStation, absoluteMaxPrice } = prices;
    const isAnySpeed = !filter.canClassicSpeed && !filter.canHighSpeed;
    const { enabledLinesIds, enabledStationsUics, grayedStationsUics } =
      getAllEnabledLinesAndStationsFromOrigin(origin, [...stationPrices.keys()], linesIds, {
        canClassicSpeed: prices.hasSomeClassicSpeed && (filter.canClassicSpeed || isAnySpeed),
        canHighSpeed: prices.hasSomeHighSpeed && (filter.canHighSpeed || isAnySpeed),
      });

    const isEmpty = enabledStationsUics.size < 2;
    const shown = [...stationPrices.values(), { uic: origin, station: originStation }];
    return {
      enabledLinesIds,
      grayedStationsUics,
      enabledStationsWithPricesAndDates: new Map(isEmpty ? [] : shown.map(one => [one.uic, one])),
      absoluteMaxPrice,
      isEmpty,
    };
  },
);

export const zentaland = {
  actions: { fetchZentaland, setZentalandFilters },
  selectors: {
    zentalandStatusSelector: (state: RootState) => zentalandSlice(state).status,
    zentalandErrorSelector: (state: RootState) => zentalandSlice(state).error,
    zentalandRequestParamsSelector,
    zentalandFilterSelector,
    zentalandEnabledLinesAndStationsSelector,
  },
};
