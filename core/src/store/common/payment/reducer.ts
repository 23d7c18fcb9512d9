import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { PaymentMethod, PaymentResult } from '../../../api/records';
import { loading, restarted, settled, type RequestState } from '../../request';
import type { PaymentActions } from './actions';

export type PaymentState = RequestState<PaymentResult>;
export type PaymentMethodsState = RequestState<PaymentMethod[]> & { data: PaymentMethod[] };

const NO_PAYMENT: PaymentState = {};
const NO_METHODS: PaymentMethodsState = { data: [] };

export function createPaymentReducer(actions: PaymentActions, ...otherResets: { type: string }[]) {
  const { makePayment, makeTokenPayment, initApplePayment, paymentReset } = actions.requests;

  return createReducer(NO_PAYMENT, builder => {
    builder.addCase(actions.creditCardPaymentProcessed, settled);
    builder.addCase(actions.vendorSessionEnded, state => ({ ...state, status: undefined }));
    for (const { type } of [paymentReset, ...otherResets]) builder.addCase(type, () => NO_PAYMENT);
    builder.addMatcher(isAnyOf(makePayment, makeTokenPayment, initApplePayment), restarted);
  });
}

export const createPaymentMethodsReducer = (actions: PaymentActions) =>
  createReducer(NO_METHODS, builder => {
    builder.addCase(actions.requests.fetchPaymentMethods, loading);
    builder.addCase(actions.fetchedPaymentMethods, settled);
  });
