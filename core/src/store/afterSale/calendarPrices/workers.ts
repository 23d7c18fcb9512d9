import { takeEvery } from 'redux-saga/effects';
import { getApi } from '../../../api';
import type { PricesQuery } from '../../../api/bodies';
import { getPricingTerms } from '../../../booking/afterSale/exchangeSearch';
import { calendarPricesWorkersOf } from '../../common/calendarPrices';
import { select } from '../../saga';
import { askForBooking } from '../auth/askForBooking';
import { heldBooking, noBookingFor } from '../booking/change';
import { forOpenBooking } from '../dropping';
import { rebookBothDirectionsSelectors } from '../journeySearch/selectors';
import * as actions from './actions';

const { loadDayPrices, loadPromoMessages } = calendarPricesWorkersOf(actions, askForExchangePrices);

export function* watchAfterSaleCalendarPrices() {
  yield takeEvery(actions.fetchCalendarPrices.type, forOpenBooking(loadDayPrices));
  yield takeEvery(actions.fetchCalendarPrices.type, forOpenBooking(loadPromoMessages));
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
