import { put, takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { TillRules } from '#core/store/common/payment/till';
import { watchPayments } from '#core/store/common/payment/workers';
import { dataOf } from '#core/store/responses';
import { guarded, select } from '#core/store/saga';
import { settle } from '#core/store/settle';
import { heldBooking, noBookingFor } from '../booking/change';
import { saleGateway } from '../booking/gateway';
import { bookingSelector } from '../booking/selectors';
import { askAsBuyer } from '../ensureSaleToken';
import { paymentActions, startedPurchase } from './actions';

export const saleTill: TillRules = {
  gateway: saleGateway,
  actions: paymentActions,
  bill: state => state.sale.bill,
  whilePaying: notingPurchase,
};

/** The device notes the booking first, so that its tickets are found even if no response comes. */
function* notingPurchase<Result>(payment: Generator<unknown, Result>) {
  const held = yield* select(bookingSelector);
  if (held)
    yield put(startedPurchase({ bookingNumber: held.bookingNumber, email: held.customer?.email }));
  return yield* payment;
}

export const watchSalePayment = () =>
  watchPayments({
    ...saleTill,
    slice: state => state.sale.payment,
    askAsPayer: askAsBuyer,
    invoiceOperation: 'salePaymentInvoice',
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
