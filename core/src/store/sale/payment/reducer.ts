import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { PaymentResult } from '../../../api/records';
import { restarted, settled, type RequestState } from '../../request';
import {
  creditCardPaymentProcessed,
  initApplePayment,
  makePayment,
  makeTokenPayment,
  paymentReset,
  vendorSessionEnded,
} from './actions';

export const INITIAL_STATE: RequestState<PaymentResult> = {};

export const paymentReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(creditCardPaymentProcessed, settled);
  builder.addCase(vendorSessionEnded, state => ({ ...state, status: undefined }));
  builder.addCase(paymentReset, () => INITIAL_STATE);
  builder.addMatcher(isAnyOf(makePayment, makeTokenPayment, initApplePayment), restarted);
});
