import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { dataOf } from '../../responses';
import { settle } from '../../settle';
import { askForBooking } from '../auth/askForBooking';
import { noBookingFor, heldBooking } from '../booking/change';
import { forOpenBooking } from '../dropping';
import { fetchedVouchers, fetchVouchers } from './actions';

export function* watchAfterSaleVouchers() {
  yield takeLatest(fetchVouchers.type, forOpenBooking(loadVouchers));
}

const loadVouchers = () => settle(fetchedVouchers, askForVouchers());

function* askForVouchers() {
  const { bookingNumber } = yield* heldBooking(noBookingFor('fetchVouchers'));
  const response = yield* askForBooking((token, language) =>
    getApi().afterSaleGetVouchers(token, bookingNumber, language),
  );
  return dataOf(response);
}
