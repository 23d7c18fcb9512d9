import { put, takeEvery, takeLeading } from 'redux-saga/effects';
import { getApi, refusalOf } from '#core/api';
import type { ApiResponse, BookingRecord, PaymentResult, Token } from '#core/api/types';
import { FAILURES } from '#core/constants/payment';
import type { Ask } from '#core/store/ask';
import { LOST, RequestFailure } from '#core/store/failure';
import { dataOf, FailedResponse } from '#core/store/responses';
import { sagaWithCallback } from '#core/store/saga';
import { settle } from '#core/store/settle';
import type { RootState } from '#core/store/state';
import { noBookingFor, requireBooking } from '../changes/gateway';
import type { PaymentActions, PaymentState } from './state';
import {
  checkOutcome,
  lookUp,
  orUnpaid,
  outcomeOf,
  PAID,
  settleBill,
  type TillRules,
} from './till';

interface Checkout extends TillRules {
  slice(state: RootState): PaymentState;
  /** With the customer's token when there is one: saved cards belong to the account. */
  askAsPayer: Ask;
  invoiceOperation: 'salePaymentInvoice' | 'afterSalePaymentInvoice';
}

type Request<Name extends keyof PaymentActions['requests']> = ReturnType<
  PaymentActions['requests'][Name]
>;

type Send<Body> = (
  token: Token,
  bookingNumber: string,
  body: Body,
  language?: string,
) => Promise<ApiResponse<PaymentResult>>;

/** The first request wins, so that a double tap pays once. Both kinds of card share one button. */
export function* watchPayments(checkout: Checkout) {
  const { actions, askAsPayer, gateway, invoiceOperation, slice } = checkout;
  const { requests } = actions;
  let isBusy = false;

  /** One payment at a time, whatever its means. */
  function* pay(booking: BookingRecord, charge: Generator<unknown, PaymentResult>) {
    if (isBusy) throw new RequestFailure('Another payment is under way');

    isBusy = true;
    try {
      const result = yield* settleBill(checkout, booking, charge, outcomeOf);
      // From now on the traveller can accept it, also in the bank's own app.
      if (result.challenge) yield put(actions.doubtedBill());
      return result;
    } finally {
      isBusy = false;
    }
  }

  function* askHub<Body>(send: Send<Body>, body: Body) {
    const booking = yield* orUnpaid(
      checkout,
      requireBooking(gateway, noBookingFor('submitCreditCard')),
    );
    const asking = askAsPayer((token, language) =>
      send(token, booking.bookingNumber, body, language),
    );
    return yield* pay(booking, accepted(asking));
  }

  const payByCard = (action: Request<'makePayment' | 'makeTokenPayment'>) =>
    settle(
      actions.creditCardPaymentProcessed,
      requests.makeTokenPayment.match(action)
        ? askHub(getApi().makeTokenPayment, action.payload.creditCardPaymentData)
        : askHub(getApi().makePayment, action.payload.creditCardPaymentData),
      { isAwaited: state => slice(state).status },
    );

  const checkLastPayment = ({ payload }: Request<'checkPayment'>) =>
    settle(actions.creditCardPaymentProcessed, checkOutcome(checkout, payload.isRefused), {
      isAwaited: state => slice(state).status,
    });

  function* payByApplePay({ payload }: Request<'makeApplePayment'>) {
    const result = yield* askHub(getApi().makeApplePayment, payload.applePaymentData);
    if (!result.isPending) return true;

    // An earlier payment, by card, still waits for the bank. It is looked up later.
    yield put(actions.readBill());
    throw new RequestFailure(FAILURES.UNKNOWN, LOST);
  }

  function* payByTestInvoice() {
    const booking = yield* requireBooking(gateway, noBookingFor('paymentInvoiceTest'));
    const body = { paymentMethodCode: 'NONE_INV' };
    const asking = askAsPayer((token, language) =>
      getApi()[invoiceOperation](token, booking.bookingNumber, body, language),
    );
    yield* pay(booking, invoiced(asking));
  }

  function* openVendorSession() {
    try {
      const { bookingNumber } = yield* requireBooking(gateway, noBookingFor('initApplePayment'));
      const response = yield* askAsPayer((token, language) =>
        getApi().initApplePayment(token, bookingNumber, language),
      );
      return dataOf(response);
    } finally {
      yield put(actions.vendorSessionEnded());
    }
  }

  const byCard = [requests.makePayment.type, requests.makeTokenPayment.type];
  yield takeLeading(byCard, sagaWithCallback(payByCard));
  yield takeEvery(
    requests.lookUpPayment.type,
    sagaWithCallback(() => lookUp(checkout)),
  );
  yield takeEvery(requests.checkPayment.type, sagaWithCallback(checkLastPayment));
  yield takeLeading(requests.makeApplePayment.type, sagaWithCallback(payByApplePay));
  yield takeLeading(requests.initApplePayment.type, sagaWithCallback(openVendorSession));
  yield takeLeading(requests.makePaymentWithInvoiceTest.type, sagaWithCallback(payByTestInvoice));
}

function* accepted(asking: Generator<unknown, ApiResponse<PaymentResult>>) {
  const result = dataOf(yield* asking);
  if (result.error) throw refusedPayment(result.error.message || 'unknown');
  return result;
}

/** The bank refuses a card. Whatever else the back end names is a refusal of its own. */
const refusedPayment = (message: string) =>
  new RequestFailure(message, {
    cause: message.includes('REFUSED') ? 'bank' : 'rules',
    mayBeDone: false,
  });

function* invoiced(asking: Generator<unknown, ApiResponse<object>>) {
  const response = yield* asking;
  if (!response.ok) throw new FailedResponse(response, refusalOf(response)?.detail || 'unknown');
  return PAID;
}
