import { createAction } from '@reduxjs/toolkit';
import { createPaymentActions } from '../../common/payment/state';

export const paymentActions = createPaymentActions('sale');
export const { paymentReset } = paymentActions.requests;

export const startedPurchase = createAction<{ bookingNumber: string; email?: string }>(
  'sale/payment/startedPurchase',
);
