import { createReducer } from '@reduxjs/toolkit';
import { takeEvery } from 'redux-saga/effects';
import { getApi } from '../../api';
import type { PivotPrice, PivotQuery } from '../../api/types';
import { askPublicly } from '../APIAuth';
import { asPayload, createActionWithCallback, createResultAction } from '../actions';
import { loading, settled, type RequestState } from '../request';
import { bodyOf } from '../responses';
import { sagaWithCallback } from '../saga';
import { settle } from '../settle';
import type { RootState } from '../state';

export const fetchCalendarPivotPrices = createActionWithCallback()(
  'calendarPivotPrices/fetch',
  asPayload<PivotQuery>,
);
export const fetchedCalendarPivotPrices = createResultAction<PivotPrice[]>(
  'calendarPivotPrices/fetched',
);

export const INITIAL_STATE: RequestState<PivotPrice[]> = {};

export const calendarPivotPricesReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchCalendarPivotPrices, loading);
  builder.addCase(fetchedCalendarPivotPrices, settled);
});

export const calendarPivotPricesSlice = (state: RootState) => state.sale.calendarPivotPrices;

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

export const calendarPivotPricesStatusSelector = (state: RootState) =>
  calendarPivotPricesSlice(state).status;
export const calendarPivotPricesErrorSelector = (state: RootState) =>
  calendarPivotPricesSlice(state).error;
export const calendarPivotPricesDataSelector = (state: RootState) =>
  calendarPivotPricesSlice(state).data;

export const calendarPivotPrices = {
  actions: { fetchCalendarPivotPrices },
  selectors: {
    calendarPivotPricesStatusSelector,
    calendarPivotPricesErrorSelector,
    calendarPivotPricesDataSelector,
  },
};
