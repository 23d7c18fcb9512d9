import { createAction, createReducer } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { put } from 'redux-saga/effects';
import type { PricesQuery } from '#core/api/bodies';
import type { DayPrice } from '#core/api/records';
import type { ApiResponse } from '#core/api/response';
import { DATE_PARSING_FORMAT, MONTH_PARSING_FORMAT } from '#core/constants/general';
import { loading, type RequestState } from '#core/store/request';
import { bodyOf } from '#core/store/responses';
import { createSelector, selectorFactory } from '#core/store/selectors';
import { settle } from '#core/store/settle';
import type { RootState } from '#core/store/state';
import { isSameData } from '#core/utils/isSameData';
import { askForBlocks } from './askForBlocks';
import { byDate, createSearchResultAction, type DayPrices } from './searchResult';

/** After the sale a request also names its booking. */
export type CalendarPricesParams = PricesQuery & { bookingNumber?: string };

const searchOf = (params: CalendarPricesParams) => ({
  ...params,
  nbBabies: params.nbBabies ?? 0,
  begin: undefined,
  end: undefined,
});

/** Whether two requests belong to one search, whatever days they ask for. */
const isSameParams = (stored: CalendarPricesParams | undefined, given: CalendarPricesParams) =>
  !!stored && isSameData(searchOf(stored), searchOf(given));

type CalendarPricesActions = ReturnType<typeof calendarPricesActionsOf>;

export const calendarPricesActionsOf = (prefix: string) => ({
  fetchCalendarPrices: createAction<CalendarPricesParams>(`${prefix}/fetch`),
  fetchedCalendarPrices: createSearchResultAction<CalendarPricesParams, DayPrice[]>(
    `${prefix}/fetched`,
  ),
  fetchedCalendarPromoMessages: createAction(
    `${prefix}/fetchedPromoMessages`,
    (yearMonth: string, message?: string) => ({ payload: { yearMonth, message } }),
  ),
});

interface CalendarPricesState extends RequestState<DayPrices> {
  /** The parameters of the last successful request: `data` belongs to that search. */
  params?: CalendarPricesParams;
  /** The parameters of the last request: a late response to another search is dropped. */
  askedParams?: CalendarPricesParams;
  data: DayPrices;
  /** By month, "2026-05". */
  promoMessages: Partial<Record<string, string>>;
}

const INITIAL_STATE: CalendarPricesState = { data: {}, promoMessages: {} };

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

type Request = ReturnType<CalendarPricesActions['fetchCalendarPrices']>;

export function calendarPricesWorkersOf(
  { fetchedCalendarPrices, fetchedCalendarPromoMessages }: CalendarPricesActions,
  askForPrices: (params: CalendarPricesParams) => Generator<unknown, ApiResponse<DayPrice[]>>,
) {
  function* dayPrices(params: CalendarPricesParams) {
    return bodyOf(yield* askForPrices(params)) ?? [];
  }

  const loadDayPrices = ({ payload: params }: Request) =>
    settle((...outcome) => fetchedCalendarPrices(params, ...outcome), dayPrices(params));

  function* loadPromoMessages({ payload: { begin, end, direction } }: Request) {
    if (!dayjs(begin).isBefore(end)) return;

    const dateField = direction === 'outbound' ? 'outboundTravelDate' : 'inboundTravelDate';
    for (
      let month = dayjs(begin).startOf('month');
      !month.isAfter(end);
      month = month.add(1, 'month')
    ) {
      const query = { [dateField]: month.format(DATE_PARSING_FORMAT), daysOfStay: 31 };
      const response = yield* askForBlocks(['PROMO_MESSAGE_CALENDAR'], query);
      if (!response.ok) continue;

      const message = response.data?.[0]?.content;
      yield put(fetchedCalendarPromoMessages(month.format(MONTH_PARSING_FORMAT), message));
    }
  }

  return { loadDayPrices, loadPromoMessages };
}

export function calendarPricesSelectorsOf(slice: (state: RootState) => CalendarPricesState) {
  const calendarPricesParamsSelector = (state: RootState) => slice(state).params;
  const dayPricesSelector = (state: RootState) => slice(state).data;

  return {
    calendarPricesStatusSelector: (state: RootState) => slice(state).status,
    calendarPricesErrorSelector: (state: RootState) => slice(state).error,
    calendarPricesDataByParamsSelector: selectorFactory((params: CalendarPricesParams) =>
      createSelector(calendarPricesParamsSelector, dayPricesSelector, (stored, prices): DayPrices =>
        isSameParams(stored, params) ? prices : {},
      ),
    ),
    /** Whether the last request belongs to this search, so that no other search replaces its prices. */
    isCalendarSearchSelector: (params: CalendarPricesParams) => (state: RootState) =>
      isSameParams(slice(state).askedParams, params),
    calendarPromoMessagesSelector: createSelector(
      dayPricesSelector,
      (state: RootState) => slice(state).promoMessages,
      ofMonthsInPromotion,
    ),
  };
}

function ofMonthsInPromotion(prices: DayPrices, messages: CalendarPricesState['promoMessages']) {
  const months = new Set(
    Object.values(prices)
      .filter(({ price, isPromo }) => typeof price === 'number' && isPromo)
      .map(({ date }) => date.slice(0, MONTH_PARSING_FORMAT.length)),
  );
  return Object.fromEntries(Object.entries(messages).filter(([month]) => months.has(month)));
}
