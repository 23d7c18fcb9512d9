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
import { askForBooking } from './auth/workers';
import { heldBooking, noBookingFor } from './booking/change';
import { forOpenBooking } from './dropping';
import { rebookBothDirectionsSelectors } from './journeySearch/state';

export const { fetchCalendarPrices, fetchedCalendarPrices, fetchedCalendarPromoMessages } =
  calendarPricesActionsOf('afterSale/calendarPrices');

export const calendarPricesReducer = calendarPricesReducerOf({
  fetchCalendarPrices,
  fetchedCalendarPrices,
  fetchedCalendarPromoMessages,
});

const { loadDayPrices, loadPromoMessages } = calendarPricesWorkersOf(
  { fetchCalendarPrices, fetchedCalendarPrices, fetchedCalendarPromoMessages },
  askForExchangePrices,
);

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
  return yield* askForBooking(token => getApi().afterSaleGetCalendarPrices(token, body));
}

const calendarPricesSlice = (state: RootState) => state.afterSale.calendarPrices;

export const calendarPrices = {
  actions: { fetchCalendarPrices },
  selectors: calendarPricesSelectorsOf(calendarPricesSlice),
};
