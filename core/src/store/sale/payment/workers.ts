import { takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import { watchPayments } from '#core/store/common/payment/workers';
import { dataOf } from '#core/store/responses';
import { guarded } from '#core/store/saga';
import { settle } from '#core/store/settle';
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
