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

export const { fetchCalendarPrices, fetchedCalendarPrices, fetchedCalendarPromoMessages } =
  calendarPricesActionsOf('calendarPrices');

export const calendarPricesReducer = calendarPricesReducerOf({
  fetchCalendarPrices,
  fetchedCalendarPrices,
  fetchedCalendarPromoMessages,
});

const { loadDayPrices, loadPromoMessages } = calendarPricesWorkersOf(
  { fetchCalendarPrices, fetchedCalendarPrices, fetchedCalendarPromoMessages },
  params => askPublicly(token => getApi().saleGetCalendarPrices(token, params)),
);

export function* watchSaleCalendarPrices() {
  yield takeEvery(fetchCalendarPrices.type, guarded(loadDayPrices));
  yield takeEvery(fetchCalendarPrices.type, guarded(loadPromoMessages));
}

const calendarPricesSlice = (state: RootState) => state.sale.calendarPrices;

export const calendarPrices = {
  actions: { fetchCalendarPrices },
  selectors: calendarPricesSelectorsOf(calendarPricesSlice),
};
