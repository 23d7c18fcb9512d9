import { takeEvery } from 'redux-saga/effects';
import { getApi } from '../../../api';
import type { PivotQuery } from '../../../api/types';
import { askPublicly } from '../../APIAuth/askPublicly';
import { bodyOf } from '../../responses';
import { sagaWithCallback } from '../../saga';
import { settle } from '../../settle';
import { fetchCalendarPivotPrices, fetchedCalendarPivotPrices } from './actions';
import { calendarPivotPricesSlice } from './slices';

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
