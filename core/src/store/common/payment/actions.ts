import { createAction } from '@reduxjs/toolkit';
import type {
  ApplePayPayment,
  CardPayment,
  PaymentMethod,
  PaymentResult,
  SavedCardPayment,
} from '../../../api/types';
import { createActionWithCallback, createResultAction } from '../../actions';

export type PaymentActions = ReturnType<typeof createPaymentActions>;

export const createPaymentActions = (area: 'sale' | 'afterSale') => ({
  /** What screens dispatch. */
  requests: {
    fetchPaymentMethods: createAction(`${area}/paymentMethods/fetch`),
    makePayment: createActionWithCallback<PaymentResult>()(
      `${area}/payment/creditCard/submit`,
      (creditCardPaymentData: CardPayment) => ({ payload: { creditCardPaymentData } }),
    ),
    makeTokenPayment: createActionWithCallback<PaymentResult>()(
      `${area}/payment/tokenizedCreditCard/submit`,
      (creditCardPaymentData: SavedCardPayment) => ({ payload: { creditCardPaymentData } }),
    ),
    makeApplePayment: createActionWithCallback<true>()(
      `${area}/payment/apple/submit`,
      (applePaymentData: ApplePayPayment) => ({ payload: { applePaymentData } }),
    ),
    initApplePayment: createActionWithCallback<object>()(
      `${area}/payment/apple/createVendorSession`,
    ),
    makePaymentWithInvoiceTest: createActionWithCallback()(
      `${area}/payment/makePaymentWithInvoiceTest`,
    ),
    /** Also for a bank's challenge that ends without a payment: the booking can then expire again. */
    paymentReset: createAction(`${area}/payment/reset`),
  },

  fetchedPaymentMethods: createResultAction<PaymentMethod[]>(`${area}/paymentMethods/fetched`),
  creditCardPaymentProcessed: createResultAction<PaymentResult>(
    `${area}/payment/creditCard/processed`,
  ),
  vendorSessionEnded: createAction(`${area}/payment/apple/vendorSessionEnded`),
});
