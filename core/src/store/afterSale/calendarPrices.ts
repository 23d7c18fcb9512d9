import { takeEvery } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { PricesQuery } from '#core/api/bodies';
import { getPricingTerms } from '#core/booking/afterSale/exchangeSearch';
import {
  calendarPricesActionsOf,
  calendarPricesReducerOf,
  calendarPricesSelectorsOf,
  calendarPricesWorkersOf,
} from '#core/store/common/calendarPrices';
import { select } from '#core/store/saga';
import type { RootState } from '#core/store/state';
import { askWithBookingToken } from './auth/workers';
import { heldBooking, noBookingFor } from './booking/change';
import { forOpenBooking } from './dropping';
import { rebookBothDirectionsSelectors } from './journeySearch/state';

const actions = calendarPricesActionsOf('afterSale/calendarPrices');
const { fetchCalendarPrices } = actions;

export const calendarPricesReducer = calendarPricesReducerOf(actions);

const { loadDayPrices, loadPromoMessages } = calendarPricesWorkersOf(actions, askForExchangePrices);

export function* watchAfterSaleCalendarPrices() {
  yield takeEvery(fetchCalendarPrices.type, forOpenBooking(loadDayPrices));
  yield takeEvery(fetchCalendarPrices.type, forOpenBooking(loadPromoMessages));
}

export function* askForExchangePrices(query: PricesQuery) {
  const booking = yield* heldBooking(noBookingFor('fetchCalendarPrices'));
  const body = {
    ...query,
    ...getPricingTerms(booking, query.direction, yield* select(rebookBothDirectionsSelectors)),
    bookingNumber: booking.bookingNumber,
  };
  return yield* askWithBookingToken(token => getApi().afterSaleGetCalendarPrices(token, body));
}

export const calendarPrices = {
  actions: { fetchCalendarPrices },
  selectors: calendarPricesSelectorsOf((state: RootState) => state.afterSale.calendarPrices),
};
