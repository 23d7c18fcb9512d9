import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { dataOf } from '../../answers';
import { sagaWithCallback } from '../../saga';
import { settle } from '../../settle';
import { heldBooking, noBookingFor } from '../booking/change';
import { askAsBuyer } from '../ensureSaleToken';
import { fetchedPaymentMethods, fetchPaymentMethods } from './actions';

export function* watchSalePaymentMethods() {
  yield takeLatest(fetchPaymentMethods.type, sagaWithCallback(loadPaymentMethods));
}

const loadPaymentMethods = () => settle(fetchedPaymentMethods, askForMethods());

function* askForMethods() {
  const { bookingNumber } = yield* heldBooking(noBookingFor('fetchPaymentMethods'));
  const answer = yield* askAsBuyer((token, language) =>
    getApi().saleGetPaymentMethods(token, bookingNumber, language),
  );
  return dataOf(answer);
}
