import { createReducer } from '@reduxjs/toolkit';
import type { PaymentMethod } from '../../../api/records';
import { loading, settled, type RequestState } from '../../request';
import { fetchedPaymentMethods, fetchPaymentMethods } from './actions';

export type PaymentMethodsState = RequestState<PaymentMethod[]> & { data: PaymentMethod[] };

export const INITIAL_STATE: PaymentMethodsState = { data: [] };

export const paymentMethodsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchPaymentMethods, loading);
  builder.addCase(fetchedPaymentMethods, settled);
});
