import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { BookingRecord } from '#core/api/records';
import type {
  ApplePayPayment,
  CardPayment,
  PaymentMethod,
  PaymentResult,
  SavedCardPayment,
} from '#core/api/types';
import { createActionWithCallback, createResultAction } from '#core/store/actions';
import { loading, restarted, settled, type RequestState } from '#core/store/request';
import type { RootState } from '#core/store/state';

export type PaymentActions = ReturnType<typeof createPaymentActions>;

export const createPaymentActions = (area: 'sale' | 'afterSale') => ({
  /** What screens dispatch. */
  requests: {
    fetchPaymentMethods: createAction(`${area}/paymentMethods/fetch`),
    /** At the press that starts a payment or a confirmation, before anything is sent. */
    preparePayment: createAction(`${area}/payment/prepare`),
    /** Has no effect on a payment that has been sent. */
    endPreparation: createAction(`${area}/payment/endPreparation`),
    /** Between the traveller's word to Apple Pay and the request. */
    authorisePayment: createAction(`${area}/payment/authorise`),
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
    /** Whether a payment has gone through of which nobody knows. Sends nothing if there is none. */
    lookUpPayment: createActionWithCallback<PaymentResult>()(`${area}/payment/lookUp`),
    /** How a payment has ended whose page at the bank is closed. */
    checkPayment: createActionWithCallback<PaymentResult>()(
      `${area}/payment/check`,
      (isRefused: boolean) => ({ payload: { isRefused } }),
    ),
    /** Nothing is being paid any more: the booking can change, be left and expire again. */
    paymentReset: createAction(`${area}/payment/reset`),
  },

  fetchedPaymentMethods: createResultAction<PaymentMethod[]>(`${area}/paymentMethods/fetched`),
  creditCardPaymentProcessed: createResultAction<PaymentResult>(
    `${area}/payment/creditCard/processed`,
  ),
  vendorSessionEnded: createAction(`${area}/payment/apple/vendorSessionEnded`),

  sentBill: createAction<BookingRecord | undefined>(`${area}/payment/sentBill`),
  /** The attempt may still go through. */
  doubtedBill: createAction(`${area}/payment/doubtedBill`),
  /** By the bank, on its page. An earlier attempt may still go through. */
  refusedBill: createAction(`${area}/payment/refusedBill`),
  /** The traveller can try again. An earlier attempt may still go through. */
  unpaidBill: createAction(`${area}/payment/unpaidBill`),
  /** By a look-up, after nobody could tell. */
  foundPaid: createAction<PaymentResult>(`${area}/payment/foundPaid`),
  /** The paid booking has been read again. Without a record, that has failed. */
  readBill: createAction<BookingRecord | undefined>(`${area}/payment/readBill`),
});

export type PaymentState = RequestState<PaymentResult>;
type PaymentMethodsState = RequestState<PaymentMethod[]> & { data: PaymentMethod[] };

const NO_PAYMENT: PaymentState = {};
const NO_METHODS: PaymentMethodsState = { data: [] };

export function createPaymentReducer(actions: PaymentActions, ...otherResets: { type: string }[]) {
  const { makePayment, makeTokenPayment, checkPayment, initApplePayment, paymentReset } =
    actions.requests;

  return createReducer(NO_PAYMENT, builder => {
    builder.addCase(actions.creditCardPaymentProcessed, settled);
    builder.addCase(actions.vendorSessionEnded, state => ({ ...state, status: undefined }));
    for (const { type } of [paymentReset, ...otherResets]) builder.addCase(type, () => NO_PAYMENT);
    builder.addMatcher(
      isAnyOf(makePayment, makeTokenPayment, checkPayment, initApplePayment),
      restarted,
    );
  });
}

export const createPaymentMethodsReducer = (actions: PaymentActions) =>
  createReducer(NO_METHODS, builder => {
    builder.addCase(actions.requests.fetchPaymentMethods, loading);
    builder.addCase(actions.fetchedPaymentMethods, settled);
  });

export function paymentSelectorsOf(
  area: (state: RootState) => { payment: PaymentState; paymentMethods: PaymentMethodsState },
) {
  const offers = (code: string) => (state: RootState) =>
    area(state).paymentMethods.data.some(method => method.code === code);

  return {
    paymentMethodStatusSelector: (state: RootState) => area(state).paymentMethods.status,
    paymentMethodErrorSelector: (state: RootState) => area(state).paymentMethods.error,
    paymentMethodsSelector: (state: RootState) => area(state).paymentMethods.data,
    isInvoicePaymentAvailableSelector: offers('NONE_INV'),
    isAppApplePayPaymentAcceptedSelector: offers('NONE_INV_AP_MOBILE'),
    isWebApplePayPaymentAcceptedSelector: offers('NONE_INV_AP_WEB'),

    paymentStatusSelector: (state: RootState) => area(state).payment.status,
    paymentErrorSelector: (state: RootState) => area(state).payment.error,
    paymentDataSelector: (state: RootState) => area(state).payment.data,
  };
}
