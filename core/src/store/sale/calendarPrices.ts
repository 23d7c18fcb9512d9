import { takeEvery } from 'redux-saga/effects';
import { getApi } from '#core/api';
import { askPublicly } from '#core/store/APIAuth';
import {
  calendarPricesActionsOf,
  calendarPricesReducerOf,
  calendarPricesSelectorsOf,
  calendarPricesWorkersOf,
} from '#core/store/common/calendarPrices';
import { guarded } from '#core/store/saga';
import type { RootState } from '#core/store/state';

const actions = calendarPricesActionsOf('calendarPrices');
export const { fetchCalendarPrices, fetchedCalendarPrices, fetchedCalendarPromoMessages } = actions;

export const calendarPricesReducer = calendarPricesReducerOf(actions);

const { loadDayPrices, loadPromoMessages } = calendarPricesWorkersOf(actions, params =>
  askPublicly(token => getApi().saleGetCalendarPrices(token, params)),
);

export function* watchSaleCalendarPrices() {
  yield takeEvery(fetchCalendarPrices.type, guarded(loadDayPrices));
  yield takeEvery(fetchCalendarPrices.type, guarded(loadPromoMessages));
}

export const calendarPrices = {
  actions: { fetchCalendarPrices },
  selectors: calendarPricesSelectorsOf((state: RootState) => state.sale.calendarPrices),
};
