import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { dataOf } from '../../answers';
import { guarded } from '../../saga';
import { settle } from '../../settle';
import { watchPayments } from '../../common/payment/workers';
import { heldBooking, noBookingFor } from '../booking/change';
import { saleDesk } from '../booking/desk';
import { keepingBooking } from '../booking/expiry';
import { askAsBuyer } from '../ensureSaleToken';
import { paymentActions } from './actions';

export const watchSalePayment = () =>
  watchPayments({
    actions: paymentActions,
    slice: state => state.sale.payment,
    desk: saleDesk,
    askAsPayer: askAsBuyer,
    invoiceOperation: 'salePaymentInvoice',
    isPaid: record => !record.expiryTimestamp && !record.paymentPending,
    whilePaying: keepingBooking,
  });

export function* watchSalePaymentMethods() {
  yield takeLatest(paymentActions.requests.fetchPaymentMethods.type, guarded(loadPaymentMethods));
}

const loadPaymentMethods = () => settle(paymentActions.fetchedPaymentMethods, askForMethods());

function* askForMethods() {
  const { bookingNumber } = yield* heldBooking(noBookingFor('fetchPaymentMethods'));
  const answer = yield* askAsBuyer((token, language) =>
    getApi().saleGetPaymentMethods(token, bookingNumber, language),
  );
  return dataOf(answer);
}
