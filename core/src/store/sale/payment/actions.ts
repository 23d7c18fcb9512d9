import { createAction } from '@reduxjs/toolkit';
import { createPaymentActions, paymentSelectorsOf } from '#core/store/common/payment/state';

export const paymentActions = createPaymentActions('sale');
export const { paymentReset } = paymentActions.requests;

export const startedPurchase = createAction<{ bookingNumber: string; email?: string }>(
  'sale/payment/startedPurchase',
);

export const payment = {
  actions: { ...paymentActions.requests, foundPaid: paymentActions.foundPaid },
  selectors: paymentSelectorsOf(state => state.sale),
};
