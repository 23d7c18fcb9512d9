import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { ExchangeSearchParams } from '../../../booking/afterSale/exchangeSearch';
import { lastRequestOf, type LastRequest } from '../../../booking/afterSale/path/steps';
import {
  daysWithoutPrice,
  NO_RESULTS,
  takeJourneys,
  takeVireloMessage,
  type SearchState,
} from '../../common/journeySearch/results';
import { restarted } from '../../request';
import { checkIsFullBookingByDirection, revertedAfterSale } from '../booking/actions';
import { applyTicketPath } from '../navigation/state';
import {
  fetchBookingJourneys,
  fetchedJourneys,
  fetchedVireloMessage,
  fetchJourneys,
} from './actions';

export interface JourneySearchState
  extends SearchState<ExchangeSearchParams>, Partial<LastRequest> {
  isChildAdded?: boolean;
}

export const INITIAL_STATE: JourneySearchState = { data: NO_RESULTS };

export const journeySearchReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchJourneys, (state, { payload: { parameters } }) => {
    state.status = 'loading';
    state.error = undefined;
    state.data.services = parameters.inboundDate ? { outbound: [], inbound: [] } : { outbound: [] };
    state.data.bestPrices = daysWithoutPrice(parameters);
  });
  builder.addCase(fetchedJourneys, takeJourneys);
  builder.addCase(fetchedVireloMessage, takeVireloMessage);
  builder.addCase(applyTicketPath, (state, { payload: { rules } }) => ({
    ...state,
    ...lastRequestOf(rules),
    isChildAdded: !!rules.isChildAdded,
  }));
  builder.addCase(revertedAfterSale, () => INITIAL_STATE);
  builder.addMatcher(isAnyOf(fetchBookingJourneys, checkIsFullBookingByDirection), state => ({
    ...restarted(state),
    data: NO_RESULTS,
  }));
});
