import { createReducer } from '@reduxjs/toolkit';
import { takeEvery } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { PivotPrice, PivotQuery } from '#core/api/types';
import { asPayload, createActionWithCallback, createResultAction } from '#core/store/actions';
import { askPublicly } from '#core/store/APIAuth';
import { loading, settled, type RequestState } from '#core/store/request';
import { bodyOf } from '#core/store/responses';
import { sagaWithCallback } from '#core/store/saga';
import { settle } from '#core/store/settle';
import type { RootState } from '#core/store/state';

export const fetchCalendarPivotPrices = createActionWithCallback()(
  'calendarPivotPrices/fetch',
  asPayload<PivotQuery>,
);
export const fetchedCalendarPivotPrices = createResultAction<PivotPrice[]>(
  'calendarPivotPrices/fetched',
);

const INITIAL_STATE: RequestState<PivotPrice[]> = {};

export const calendarPivotPricesReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchCalendarPivotPrices, loading);
  builder.addCase(fetchedCalendarPivotPrices, settled);
});

export function* watchSaleCalendarPivotPrices() {
  let newest: PivotQuery | undefined;

  function* loadPivotPrices({ payload: query }: ReturnType<typeof fetchCalendarPivotPrices>) {
    newest = query;
    // A late response would put the prices of other days, or of other stations, into the table.
    yield* settle(fetchedCalendarPivotPrices, askForTable(query), {
      isAwaited: state => query === newest && calendarPivotPricesSlice(state).status === 'loading',
    });
  }

  yield takeEvery(fetchCalendarPivotPrices.type, sagaWithCallback(loadPivotPrices));
}

function* askForTable(query: PivotQuery) {
  const response = yield* askPublicly(token => getApi().saleGetCalendarPivotPrices(token, query));
  return bodyOf(response) ?? [];
}

const calendarPivotPricesSlice = (state: RootState) => state.sale.calendarPivotPrices;

export const calendarPivotPrices = {
  actions: { fetchCalendarPivotPrices },
  selectors: {
    calendarPivotPricesStatusSelector: (state: RootState) => calendarPivotPricesSlice(state).status,
    calendarPivotPricesErrorSelector: (state: RootState) => calendarPivotPricesSlice(state).error,
    calendarPivotPricesDataSelector: (state: RootState) => calendarPivotPricesSlice(state).data,
  },
};
