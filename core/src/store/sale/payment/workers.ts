import { put, takeLeading } from 'redux-saga/effects';
import { getApi, refusalOf } from '../../../api';
import type { PaymentResult, Token } from '../../../api/records';
import type { ApiResponse } from '../../../api/response';
import { dataOf } from '../../putResult';
import { sagaWithCallback } from '../../saga';
import { heldBooking, noBookingFor } from '../booking/change';
import { keepingBooking } from '../booking/expiry';
import { askAsBuyer } from '../ensureSaleToken';
import { settle } from '../settle';
import {
  creditCardPaymentProcessed,
  initApplePayment,
  makeApplePayment,
  makePayment,
  makePaymentWithInvoiceTest,
  makeTokenPayment,
  vendorSessionEnded,
} from './actions';

/** The first request wins, so that a double tap pays once. */
export function* watchSalePayment() {
  yield takeLeading(makePayment.type, sagaWithCallback(payByNewCard));
  yield takeLeading(makeApplePayment.type, sagaWithCallback(payByApplePay));
  yield takeLeading(initApplePayment.type, sagaWithCallback(openVendorSession));
  yield takeLeading(makeTokenPayment.type, sagaWithCallback(payBySavedCard));
  yield takeLeading(makePaymentWithInvoiceTest.type, sagaWithCallback(payByTestInvoice));
}

const payByNewCard = ({ payload }: ReturnType<typeof makePayment>) =>
  settle(creditCardPaymentProcessed, pay(getApi().makePayment, payload.creditCardPaymentData));

const payBySavedCard = ({ payload }: ReturnType<typeof makeTokenPayment>) =>
  settle(creditCardPaymentProcessed, pay(getApi().makeTokenPayment, payload.creditCardPaymentData));

function* payByApplePay({ payload }: ReturnType<typeof makeApplePayment>) {
  yield* pay(getApi().makeApplePayment, payload.applePaymentData);
  return true;
}

type Pay<Body> = (
  token: Token,
  bookingNumber: string,
  body: Body,
  language?: string,
) => Promise<ApiResponse<PaymentResult>>;

const pay = <Body>(operation: Pay<Body>, body: Body) => keepingBooking(askHub(operation, body));

function* askHub<Body>(operation: Pay<Body>, body: Body) {
  const { bookingNumber } = yield* heldBooking(noBookingFor('submitCreditCard'));
  const result = dataOf(
    yield* askAsBuyer((token, language) => operation(token, bookingNumber, body, language)),
  );
  if (result.error) throw new Error(result.error.message || 'unknown');
  return result;
}

const payByTestInvoice = () => keepingBooking(sendTestInvoice());

function* sendTestInvoice() {
  const { bookingNumber } = yield* heldBooking(noBookingFor('paymentInvoiceTest'));
  const answer = yield* askAsBuyer((token, language) =>
    getApi().salePaymentInvoice(token, bookingNumber, { paymentMethodCode: 'NONE_INV' }, language),
  );
  if (!answer.ok) throw new Error(refusalOf(answer)?.detail || 'unknown');
}

function* openVendorSession() {
  try {
    const { bookingNumber } = yield* heldBooking(noBookingFor('initApplePayment'));
    const answer = yield* askAsBuyer((token, language) =>
      getApi().initApplePayment(token, bookingNumber, language),
    );
    return dataOf(answer);
  } finally {
    yield put(vendorSessionEnded());
  }
}
