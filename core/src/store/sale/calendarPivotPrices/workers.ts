import { takeEvery } from 'redux-saga/effects';
import { getApi } from '../../../api';
import type { PivotQuery } from '../../../api/types';
import { askPublicly } from '../../APIAuth/askPublicly';
import { bodyOf } from '../../answers';
import { sagaWithCallback } from '../../saga';
import { settle } from '../../settle';
import { fetchCalendarPivotPrices, fetchedCalendarPivotPrices } from './actions';

export function* watchSaleCalendarPivotPrices() {
  yield takeEvery(fetchCalendarPivotPrices.type, sagaWithCallback(loadPivotPrices));
}

function* loadPivotPrices({ payload }: ReturnType<typeof fetchCalendarPivotPrices>) {
  yield* settle(fetchedCalendarPivotPrices, askForTable(payload));
}

function* askForTable(query: PivotQuery) {
  const answer = yield* askPublicly(token => getApi().saleGetCalendarPivotPrices(token, query));
  return bodyOf(answer) ?? [];
}
