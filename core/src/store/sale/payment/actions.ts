import { createAction } from '@reduxjs/toolkit';
import type {
  ApplePayPayment,
  CardPayment,
  PaymentResult,
  SavedCardPayment,
} from '../../../api/types';
import { createActionWithCallback, createResultAction } from '../../actions';

export const makePayment = createActionWithCallback<PaymentResult>()(
  'sale/payment/creditCard/submit',
  (creditCardPaymentData: CardPayment) => ({ payload: { creditCardPaymentData } }),
);
export const makeTokenPayment = createActionWithCallback<PaymentResult>()(
  'sale/payment/tokenizedCreditCard/submit',
  (creditCardPaymentData: SavedCardPayment) => ({ payload: { creditCardPaymentData } }),
);
export const creditCardPaymentProcessed = createResultAction<PaymentResult>(
  'sale/payment/creditCard/processed',
);

export const makeApplePayment = createActionWithCallback<true>()(
  'sale/payment/apple/submit',
  (applePaymentData: ApplePayPayment) => ({ payload: { applePaymentData } }),
);
export const initApplePayment = createActionWithCallback<object>()(
  'sale/payment/apple/createVendorSession',
);
export const vendorSessionEnded = createAction('sale/payment/apple/vendorSessionEnded');

export const makePaymentWithInvoiceTest = createActionWithCallback()(
  'sale/payment/makePaymentWithInvoiceTest',
);

/** Also for a bank's challenge that ends without a payment: the booking can then expire again. */
export const paymentReset = createAction('sale/payment/reset');
