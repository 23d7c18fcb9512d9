import { createReducer } from '@reduxjs/toolkit';
import type { Direction, JourneySearchServices } from '../../../api/records';
import { getDateRangeAround } from '../../../utils/date';
import type { RequestState } from '../../request';
import { loggedOut } from '../../user/auth/actions';
import { cancelledSale } from '../actions';
import { byDate, type DayPrices } from '../searchResult';
import {
  bookOneWayTicket,
  fetchedJourneys,
  fetchedVireloMessage,
  fetchJourneys,
  setJourneyParams,
  type VireloMessage,
} from './actions';
import { amplitudeOf, dateOf, type JourneySearchParams } from './params';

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

export interface JourneySearchState extends RequestState<Results> {
  /** Of the last search that succeeded. */
  params?: JourneySearchParams;
  data: Results;
}

export const INITIAL_STATE: JourneySearchState = {
  data: { services: { outbound: [] }, bestPrices: { outbound: {} }, vireloCmsData: {} },
};

export const journeySearchReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchJourneys, (state, { payload: params }) => {
    const { outbound = [], inbound = [] } = state.data.services;
    state.status = 'loading';
    state.error = undefined;
    state.data.services = params.inboundDate ? { outbound, inbound } : { outbound };
    state.data.bestPrices = {
      outbound: daysWithoutPrice(params, 'outbound'),
      inbound: daysWithoutPrice(params, 'inbound'),
    };
  });
  builder.addCase(fetchedJourneys, (state, { payload, error, meta }) => {
    if (error) return { ...state, status: 'error', error: payload };

    const { outbound, inbound } = payload.bestPrices;
    state.status = 'success';
    state.error = undefined;
    state.params = meta.params;
    state.data.services = payload.services;
    if (outbound) state.data.bestPrices.outbound = byDate(outbound);
    if (inbound) state.data.bestPrices.inbound = byDate(inbound);
  });
  builder.addCase(fetchedVireloMessage, ({ data: { vireloCmsData } }, { payload }) => {
    const { data, direction } = payload;
    vireloCmsData[direction] = data && (parseCard(data) ?? vireloCmsData[direction]);
  });
  builder.addCase(cancelledSale, ({ params }) => ({ ...INITIAL_STATE, params }));
  builder.addCase(setJourneyParams, (_, { payload: { params } }) => ({ ...INITIAL_STATE, params }));
  builder.addCase(bookOneWayTicket, ({ params }) => {
    if (params?.inboundDate) params.inboundDate = '';
  });
  builder.addCase(loggedOut, ({ params }) => {
    if (params?.email) params.email = undefined;
  });
});

function daysWithoutPrice(params: JourneySearchParams, direction: Direction) {
  const day = dateOf(params, direction);
  try {
    return day
      ? byDate(getDateRangeAround(day, amplitudeOf(params)).map(date => ({ date })))
      : undefined;
  } catch {
    // A day that does not exist is for the back end to refuse.
    return undefined;
  }
}

function parseCard({ message, ...modal }: VireloMessage): VireloCmsData | undefined {
  try {
    return { ...JSON.parse(message), ...modal };
  } catch (failure) {
    console.error(`RESULT_VIRELO json message : ${message} appears to be invalid :`, failure);
    return undefined;
  }
}
