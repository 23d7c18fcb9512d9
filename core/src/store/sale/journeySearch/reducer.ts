import { createReducer } from '@reduxjs/toolkit';
import {
  daysWithoutPrice,
  NO_RESULTS,
  takeJourneys,
  takeVireloMessage,
  type SearchState,
} from '../../common/journeySearch/results';
import { loggedOut } from '../../user/auth/actions';
import { cancelledSale } from '../actions';
import {
  bookOneWayTicket,
  fetchedJourneys,
  fetchedVireloMessage,
  fetchJourneys,
  setJourneyParams,
} from './actions';
import type { JourneySearchParams } from './params';

export const INITIAL_STATE: SearchState<JourneySearchParams> = { data: NO_RESULTS };

export const journeySearchReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchJourneys, (state, { payload: params }) => {
    const { outbound = [], inbound = [] } = state.data.services;
    state.status = 'loading';
    state.error = undefined;
    state.data.services = params.inboundDate ? { outbound, inbound } : { outbound };
    state.data.bestPrices = daysWithoutPrice(params);
  });
  builder.addCase(fetchedJourneys, takeJourneys);
  builder.addCase(fetchedVireloMessage, takeVireloMessage);
  builder.addCase(cancelledSale, ({ params }) => ({ ...INITIAL_STATE, params }));
  builder.addCase(setJourneyParams, (_, { payload: { params } }) => ({ ...INITIAL_STATE, params }));
  builder.addCase(bookOneWayTicket, ({ params }) => {
    if (params?.inboundDate) params.inboundDate = '';
  });
  builder.addCase(loggedOut, ({ params }) => {
    if (params?.email) params.email = undefined;
  });
});
