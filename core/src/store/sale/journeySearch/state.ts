import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Day, Direction, StationRecord } from '#core/api/records';
import type { Traveler } from '#core/booking/travelers';
import { createActionWithCallback } from '#core/store/actions';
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
import { createSearchResultAction } from '#core/store/common/searchResult';
import type { RootState } from '#core/store/state';
import { logout } from '#core/store/user/auth/state';
import { cancelledSale } from '../actions';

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

export const fetchJourneys = createActionWithCallback()(
  'journeySearch/fetch',
  ({ params, saveInHistory }: { params: JourneySearchParams; saveInHistory?: boolean }) => ({
    payload: params,
    meta: { saveInHistory },
  }),
);
export const fetchedJourneys = createSearchResultAction<JourneySearchParams, FoundJourneys>(
  'journeySearch/fetched',
);

export const fetchedBestPrices = createAction<BestPrices>('journeySearch/fetchedBestPrices');

export const fetchedVireloMessage = createAction(
  'journeySearch/fetchedVireloMessage',
  (data: VireloMessage | undefined, direction: Direction) => ({ payload: { data, direction } }),
);

export const setJourneyParams = createAction(
  'journeySearch/setParams',
  (params: JourneySearchParams, military?: boolean) => ({ payload: { params, military } }),
);

export const bookOneWayTicket = createAction('journeySearch/bookOneWayTicket');

/** For the next person, whose form would show the e-mail and the cards with their numbers. */
export const withoutCustomer = <Search extends Pick<JourneySearchParams, 'email' | 'passengers'>>(
  search: Search,
) => ({
  ...search,
  email: undefined,
  passengers: search.passengers.map(passenger => ({ ...passenger, discountCards: undefined })),
});

const INITIAL_STATE: SearchState<JourneySearchParams> = { data: NO_RESULTS };

export const journeySearchReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchJourneys, (state, { payload: params }) => {
    const { outbound = [], inbound = [] } = state.data.services;
    state.data.services = params.inboundDate ? { outbound, inbound } : { outbound };
    startSearch(state, params);
  });
  builder.addCase(fetchedJourneys, takeJourneys);
  builder.addCase(fetchedBestPrices, takeBestPrices);
  builder.addCase(fetchedVireloMessage, takeVireloMessage);
  builder.addCase(cancelledSale, ({ params, asked }) => ({ ...INITIAL_STATE, params, asked }));
  builder.addCase(setJourneyParams, (_, { payload: { params } }) => ({ ...INITIAL_STATE, params }));
  builder.addCase(bookOneWayTicket, ({ params }) => {
    if (params?.inboundDate) params.inboundDate = '';
  });
  builder.addCase(logout, state => {
    state.params &&= withoutCustomer(state.params);
    state.asked &&= withoutCustomer(state.asked);
  });
});

export const journeySearchSlice = (state: RootState) => state.sale.journeySearch;

export const shouldShowComparisonOfferLCSelector = (state: RootState) =>
  journeySearchSlice(state).data.services.popOfferLc ?? false;

export const journeySearchActions = { fetchJourneys, setJourneyParams, bookOneWayTicket };
