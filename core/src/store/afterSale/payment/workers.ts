/*
 * Runs the sagas for after-sale payments and payment methods. Payments are handed to the shared
 * watcher, together with the slice, the gateway and the way to obtain a token and a language.
 * Payment methods are loaded for the held booking, and their outcome is dispatched through settle.
 */
import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { dataOf } from '../../responses';
import type { Operation } from '../../common/changes/gateway';
import { watchPayments } from '../../common/payment/workers';
import { ensureLocale } from '../../locale/ensureLocale';
import { call } from '../../saga';
import { settle } from '../../settle';
import { askForBooking } from '../auth/askForBooking';
import { ensureAfterSaleToken } from '../auth/ensureBookingToken';
import { hasBecomeFirm, notRetrievedFor, heldBooking } from '../booking/change';
import { afterSaleGateway } from '../booking/gateway';
import { forOpenBooking } from '../dropping';
import { doubtingTickets } from '../tickets/doubt';
import { paymentActions } from './actions';

/**
 * A payment counts as made once hasBecomeFirm holds, and doubtingTickets accompanies it while it
 * runs.
 */
export const watchAfterSalePayment = () =>
  watchPayments({
    actions: paymentActions,
    slice: state => state.afterSale.payment,
    gateway: afterSaleGateway,
    askAsPayer,
    invoiceOperation: 'afterSalePaymentInvoice',
    isPaid: hasBecomeFirm,
    whilePaying: doubtingTickets,
  });

/**
 * Obtains the token before the language, then hands both to the operation. If either step throws,
 * the operation is not called.
 */
function* askAsPayer<Data>(operation: Operation<Data>) {
  const token = yield* ensureAfterSaleToken();
  const language = yield* ensureLocale();
  return yield* call(operation, token, language);
}

export function* watchAfterSalePaymentMethods() {
  const { fetchPaymentMethods } = paymentActions.requests;
  // The constant loadPaymentMethods is declared further down. That works because this line runs
  // only when the saga is started, after the module has loaded.
  yield takeLatest(fetchPaymentMethods.type, forOpenBooking(loadPaymentMethods));
}

const loadPaymentMethods = () => settle(paymentActions.fetchedPaymentMethods, askForMethods());

/**
 * Fails through notRetrievedFor if no booking is held, so no request goes out without a booking
 * number.
 */
function* askForMethods() {
  const { bookingNumber } = yield* heldBooking(notRetrievedFor('fetchPaymentMethods'));
  const response = yield* askForBooking((token, language) =>
    getApi().afterSaleGetPaymentMethods(token, bookingNumber, language),
  );
  return dataOf(response);
}
