import { createAction } from '@reduxjs/toolkit';
import type { PaymentMethod } from '../../../api/records';
import { createResultAction } from '../../actions';

export const fetchPaymentMethods = createAction('sale/paymentMethods/fetch');
export const fetchedPaymentMethods = createResultAction<PaymentMethod[]>(
  'sale/paymentMethods/fetched',
);
