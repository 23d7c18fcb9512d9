/*
 * Connects the shared payment code to the after-sale part of the store. The till rules name the
 * gateway, the actions and the bill, and the payment watcher extends them with its slice and its
 * way of asking. Payment methods are loaded by a separate watcher for the booking that is held,
 * and the payment object offers the actions and selectors to the outside.
 */
import { takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import { askWith } from '#core/store/ask';
import { createPaymentActions, paymentSelectorsOf } from '#core/store/common/payment/state';
import type { TillRules } from '#core/store/common/payment/till';
import { watchPayments } from '#core/store/common/payment/workers';
import { dataOf } from '#core/store/responses';
import { settle } from '#core/store/settle';
import type { RootState } from '#core/store/state';
import { orAsGuest } from '#core/store/user/auth/crmToken';
import { askWithBookingToken, ensureAfterSaleToken } from './auth/workers';
import { heldBooking, notRetrievedFor } from './booking/change';
import { afterSaleGateway } from './booking/gateway';
import { forOpenBooking } from './dropping';
import { doubtingTickets } from './tickets';

export const paymentActions = createPaymentActions('afterSale');
export const { paymentReset } = paymentActions.requests;

/**
 * Kept apart from the watcher, which spreads these rules into its own options, so that both work
 * with the same gateway and bill.
 */
export const afterSaleTill: TillRules = {
  gateway: afterSaleGateway,
  actions: paymentActions,
  bill: state => state.afterSale.bill,
  whilePaying: doubtingTickets,
};

export const watchAfterSalePayment = () =>
  watchPayments({
    ...afterSaleTill,
    // The payer is asked for with the token from ensureAfterSaleToken first. The booking token is
    // the guest's way, which lets a payment go on after the customer's session has ended.
    slice: state => state.afterSale.payment,
    askAsPayer: orAsGuest(askWith(ensureAfterSaleToken), askWithBookingToken),
    invoiceOperation: 'afterSalePaymentInvoice',
  });

export function* watchAfterSalePaymentMethods() {
  const { fetchPaymentMethods } = paymentActions.requests;
  // A newer request cancels the one before, so an older answer cannot overwrite a later one.
  yield takeLatest(fetchPaymentMethods.type, forOpenBooking(loadPaymentMethods));
}

const loadPaymentMethods = () => settle(paymentActions.fetchedPaymentMethods, askForMethods());

function* askForMethods() {
  // The booking number comes from the held booking, and notRetrievedFor supplies the failure for
  // when there is none.
  const { bookingNumber } = yield* heldBooking(notRetrievedFor('fetchPaymentMethods'));
  const response = yield* askWithBookingToken((token, language) =>
    getApi().afterSaleGetPaymentMethods(token, bookingNumber, language),
  );
  return dataOf(response);
}

/**
 * While the bill has a stage, paidBookingSelector prefers the bill's booking. With no stage, or no
 * booking on the bill, it falls back to the booking that is loaded.
 */
export const payment = {
  actions: { ...paymentActions.requests, foundPaid: paymentActions.foundPaid },
  selectors: {
    ...paymentSelectorsOf(state => state.afterSale),
    /** What the confirmation is about: another booking may be open by then, or none. */
    paidBookingSelector: ({ afterSale: { bill, booking } }: RootState) =>
      (bill.stage && bill.booking) ?? booking.data,
  },
};
