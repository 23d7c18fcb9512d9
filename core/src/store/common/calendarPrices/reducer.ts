import { createReducer } from '@reduxjs/toolkit';
import { loading, type RequestState } from '../../request';
import { byDate, type DayPrices } from '../searchResult';
import type { CalendarPricesActions } from './actions';
import { isSameParams, type CalendarPricesParams } from './params';

export interface CalendarPricesState extends RequestState<DayPrices> {
  /** The parameters of the last successful request: `data` belongs to that search. */
  params?: CalendarPricesParams;
  /** The parameters of the last request: a late response to another search is dropped. */
  askedParams?: CalendarPricesParams;
  data: DayPrices;
  /** By month, "2026-05". */
  promoMessages: Partial<Record<string, string>>;
}

export const INITIAL_STATE: CalendarPricesState = { data: {}, promoMessages: {} };

export const calendarPricesReducerOf = (actions: CalendarPricesActions) =>
  createReducer(INITIAL_STATE, builder => {
    builder.addCase(actions.fetchCalendarPrices, (state, { payload }) => ({
      ...loading(state),
      askedParams: payload,
    }));
    builder.addCase(
      actions.fetchedCalendarPrices,
      (state, { payload, error, meta: { params } }) => {
        if (!isSameParams(state.askedParams, params)) return state;
        if (error) return { ...state, status: 'error', error: payload };

        const data = { ...(isSameParams(state.params, params) && state.data), ...byDate(payload) };
        return { ...state, status: 'success', error: undefined, params, data };
      },
    );
    builder.addCase(actions.fetchedCalendarPromoMessages, ({ promoMessages }, { payload }) => {
      promoMessages[payload.yearMonth] = payload.message;
    });
  });
