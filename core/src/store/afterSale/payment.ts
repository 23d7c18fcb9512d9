import { takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { Operation } from '#core/store/common/changes/gateway';
import { createPaymentActions, paymentSelectorsOf } from '#core/store/common/payment/state';
import { watchPayments } from '#core/store/common/payment/workers';
import { ensureLocale } from '#core/store/locale';
import { dataOf } from '#core/store/responses';
import { call } from '#core/store/saga';
import { settle } from '#core/store/settle';
import { askForBooking, ensureAfterSaleToken } from './auth/workers';
import { heldBooking, notRetrievedFor } from './booking/change';
import { afterSaleGateway } from './booking/gateway';
import { forOpenBooking } from './dropping';
import { doubtingTickets } from './tickets';

export const paymentActions = createPaymentActions('afterSale');
export const { paymentReset } = paymentActions.requests;

export const watchAfterSalePayment = () =>
  watchPayments({
    actions: paymentActions,
    slice: state => state.afterSale.payment,
    gateway: afterSaleGateway,
    askAsPayer,
    invoiceOperation: 'afterSalePaymentInvoice',
    whilePaying: doubtingTickets,
  });

function* askAsPayer<Data>(operation: Operation<Data>) {
  const token = yield* ensureAfterSaleToken();
  const language = yield* ensureLocale();
  return yield* call(operation, token, language);
}

export function* watchAfterSalePaymentMethods() {
  const { fetchPaymentMethods } = paymentActions.requests;
  yield takeLatest(fetchPaymentMethods.type, forOpenBooking(loadPaymentMethods));
}

const loadPaymentMethods = () => settle(paymentActions.fetchedPaymentMethods, askForMethods());

function* askForMethods() {
  const { bookingNumber } = yield* heldBooking(notRetrievedFor('fetchPaymentMethods'));
  const response = yield* askForBooking((token, language) =>
    getApi().afterSaleGetPaymentMethods(token, bookingNumber, language),
  );
  return dataOf(response);
}

export const payment = {
  actions: paymentActions.requests,
  selectors: paymentSelectorsOf(state => state.afterSale),
};
