import { createSelector } from '../../selectors';
import type { RootState } from '../../state';
import { stationsMapSelector } from '../../stations/selectors';
import { withParentOrigin } from '../withParentOrigin';
import { getAllEnabledLinesAndStationsFromOrigin } from './enabledLines';
import { stationPricesForFilter, type StationPrice } from './prices';
import { zentalandSlice } from './slices';

export interface ZentalandEnabledLinesAndStations {
  enabledLinesIds: Set<string>;
  /** The points of these lines that have no price. */
  grayedStationsUics: Set<string>;
  /** By UIC code: the priced stations and the origin, which has no price. */
  enabledStationsWithPricesAndDates: Map<string, Pick<StationPrice, 'uic'> & Partial<StationPrice>>;
  absoluteMaxPrice: number;
  isEmpty: boolean;
}

export const zentalandStatusSelector = (state: RootState) => zentalandSlice(state).status;
export const zentalandErrorSelector = (state: RootState) => zentalandSlice(state).error;

const zentalandDataSelector = (state: RootState) => zentalandSlice(state).data;
const zentalandLinesIdsSelector = (state: RootState) => zentalandSlice(state).linesIds;
const zentalandRawFilterSelector = (state: RootState) => zentalandSlice(state).filter;
const originUicStationSelector = (state: RootState) => zentalandDataSelector(state)?.origin;

export const zentalandRequestParamsSelector = createSelector(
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
export const zentalandFilterSelector = createSelector(
  zentalandRawFilterSelector,
  stationPricesForFilterSelector,
  (filter, prices) =>
    prices ? { ...filter, maxPrice: Math.min(filter.maxPrice, prices.absoluteMaxPrice) } : filter,
);

export const zentalandEnabledLinesAndStationsSelector = createSelector(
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
