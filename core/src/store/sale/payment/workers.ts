import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { dataOf } from '../../responses';
import { guarded } from '../../saga';
import { settle } from '../../settle';
import { watchPayments } from '../../common/payment/workers';
import { heldBooking, noBookingFor } from '../booking/change';
import { saleGateway } from '../booking/gateway';
import { keepingBooking } from '../booking/expiry';
import { askAsBuyer } from '../ensureSaleToken';
import { paymentActions } from './actions';

export const watchSalePayment = () =>
  watchPayments({
    actions: paymentActions,
    slice: state => state.sale.payment,
    gateway: saleGateway,
    askAsPayer: askAsBuyer,
    invoiceOperation: 'salePaymentInvoice',
    whilePaying: keepingBooking,
  });

export function* watchSalePaymentMethods() {
  yield takeLatest(paymentActions.requests.fetchPaymentMethods.type, guarded(loadPaymentMethods));
}

const loadPaymentMethods = () => settle(paymentActions.fetchedPaymentMethods, askForMethods());

function* askForMethods() {
  const { bookingNumber } = yield* heldBooking(noBookingFor('fetchPaymentMethods'));
  const response = yield* askAsBuyer((token, language) =>
    getApi().saleGetPaymentMethods(token, bookingNumber, language),
  );
  return dataOf(response);
}
