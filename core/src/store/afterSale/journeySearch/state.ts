import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { Direction, Service } from '#core/api/records';
import type { ExchangeSearchParams } from '#core/booking/afterSale/exchangeSearch';
import { lastRequestOf, type LastRequest } from '#core/booking/afterSale/path/steps';
import { holdsMilitaryCard } from '#core/booking/discountCards';
import { formatTrackingSearchODVariant } from '#core/booking/searchVariants';
import { isPassengerMobilityDisabled } from '#core/booking/travelers';
import { asPayload, createActionWithCallback } from '#core/store/actions';
import {
  NO_RESULTS,
  startSearch,
  takeBestPrices,
  takeJourneys,
  takeVireloMessage,
  type BestPrices,
  type FoundJourneys,
  type SearchState,
  type VireloMessage,
} from '#core/store/common/journeySearch/results';
import { searchSelectorsOf } from '#core/store/common/journeySearch/selectors';
import { createSearchResultAction } from '#core/store/common/searchResult';
import { restarted } from '#core/store/request';
import { createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { checkIsFullBookingByDirection, revertedAfterSale } from '../booking/state';
import { applyTicketPath, resetNavigation } from '../navigation/state';

export interface ExchangeSearch {
  parameters: ExchangeSearchParams;
  direction: Direction;
}

export interface BookedJourneySearch {
  direction: Direction;
  /** What differs from the booked journey: other days, other stations. */
  extraParams?: Partial<ExchangeSearchParams>;
}

export const fetchJourneys = createAction(
  'afterSale/journeySearch/fetch',
  (parameters: ExchangeSearchParams, direction: Direction) => ({
    payload: { parameters, direction },
  }),
);
export const fetchBookingJourneys = createActionWithCallback()(
  'afterSale/journeySearch/fetchWithBooking',
  asPayload<BookedJourneySearch>,
);
/** For a search from a booked journey, once its parameters are known. */
export const startedSearch = createAction<ExchangeSearchParams>('afterSale/journeySearch/started');
export const fetchedJourneys = createSearchResultAction<
  ExchangeSearchParams | undefined,
  FoundJourneys
>('afterSale/journeySearch/fetched');

export const fetchedBestPrices = createAction<BestPrices>(
  'afterSale/journeySearch/fetchedBestPrices',
);

export const fetchedVireloMessage = createAction(
  'afterSale/journeySearch/fetchedVireloMessage',
  (data: VireloMessage | undefined, direction: Direction) => ({ payload: { data, direction } }),
);

interface JourneySearchState extends SearchState<ExchangeSearchParams>, Partial<LastRequest> {
  isChildAdded?: boolean;
}

const INITIAL_STATE: JourneySearchState = { data: NO_RESULTS };

export const journeySearchReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchJourneys, (state, { payload: { parameters } }) => {
    state.data.services = parameters.inboundDate ? { outbound: [], inbound: [] } : { outbound: [] };
    startSearch(state, parameters);
  });
  builder.addCase(startedSearch, (state, { payload }) => {
    state.asked = payload;
  });
  builder.addCase(fetchedJourneys, takeJourneys);
  builder.addCase(fetchedBestPrices, takeBestPrices);
  builder.addCase(fetchedVireloMessage, takeVireloMessage);
  builder.addCase(applyTicketPath, (state, { payload: { rules } }) => ({
    ...state,
    ...lastRequestOf(rules),
    isChildAdded: !!rules.isChildAdded,
  }));
  // The next change starts from the booked days again.
  builder.addCase(resetNavigation, state => {
    delete state.params;
  });
  builder.addCase(revertedAfterSale, () => INITIAL_STATE);
  builder.addMatcher(isAnyOf(fetchBookingJourneys, checkIsFullBookingByDirection), state => ({
    ...restarted(state),
    asked: undefined,
    data: NO_RESULTS,
  }));
});

const NEITHER = { outbound: false, inbound: false };

const journeySearchSlice = (state: RootState) => state.afterSale.journeySearch;

export const directionsToRebookSelector = (state: RootState) =>
  journeySearchSlice(state).directionsToRebook ?? NEITHER;
export const directionsToUpgradeSelector = (state: RootState) =>
  journeySearchSlice(state).directionsToUpgrade ?? NEITHER;
export const segmentToStayOnSelector = (state: RootState) =>
  journeySearchSlice(state).segmentToStayOn;

const NO_SERVICES: Service[] = [];

const common = searchSelectorsOf(journeySearchSlice);
export const { journeySearchParamsSelector } = common;

const journeySearchDataSelector = (state: RootState) => journeySearchSlice(state).data;

export const journeySearchServicesByDirectionSelector = selectorFactory(
  (direction: Direction) => (state: RootState) =>
    journeySearchDataSelector(state).services[direction] ?? NO_SERVICES,
);

const journeySearchServicesSelector = createSelector(
  journeySearchServicesByDirectionSelector('outbound'),
  journeySearchServicesByDirectionSelector('inbound'),
  (outbound, inbound) => ({ outbound, inbound }),
);

/** An exchange may swap a station only for another of the same city. */
const journeySearchIsSelectSearchModificationEnabledSelector =
  (key: 'origin' | 'destination') => (state: RootState) => {
    const station = journeySearchParamsSelector(state)?.[key];
    return !!station?.parent && !station.isAgglomeration;
  };

const journeySearchTrackingSearchODVariantSelector = createSelector(
  journeySearchParamsSelector,
  params =>
    formatTrackingSearchODVariant({
      hasMilitaryCard: params?.passengers.some(holdsMilitaryCard),
      isMobilityDisabled: params?.passengers.some(isPassengerMobilityDisabled),
    }),
);

export function rebookBothDirectionsSelectors(state: RootState) {
  const { outbound, inbound } = directionsToRebookSelector(state);
  return outbound && inbound;
}

export const journeySearch = {
  actions: { fetchJourneys, fetchBookingJourneys },
  selectors: {
    ...common,
    journeySearchHasZentaLCByDirectionSelector: common.serviceTypeSearchResultIsMixed,
    journeySearchDataSelector,
    journeySearchServicesByDirectionSelector,
    journeySearchServicesSelector,
    journeySearchIsSelectSearchModificationEnabledSelector,
    journeySearchTrackingSearchODVariantSelector,
    rebookBothDirectionsSelectors,
    isChildAddedSelector: (state: RootState) => !!journeySearchSlice(state).isChildAdded,
  },
};
