import { put, takeLeading } from 'redux-saga/effects';
import { getApi, refusalOf } from '../../../api';
import type { PaymentResult, Token } from '../../../api/records';
import type { ApiResponse } from '../../../api/response';
import type { RequestAction } from '../../actions';
import { dataOf } from '../../answers';
import { RequestFailure } from '../../failure';
import { sagaWithCallback } from '../../saga';
import { settle } from '../../settle';
import { heldBooking, noBookingFor } from '../booking/change';
import { askAsBuyer } from '../ensureSaleToken';
import {
  creditCardPaymentProcessed,
  initApplePayment,
  makeApplePayment,
  makePayment,
  makePaymentWithInvoiceTest,
  makeTokenPayment,
  vendorSessionEnded,
} from './actions';
import { openTill, PAID, type Till } from './till';

/** The first request wins, so that a double tap pays once. Both kinds of card share one button. */
export function* watchSalePayment() {
  const till = openTill();
  const atTill = <Taken extends RequestAction<never>>(
    worker: (till: Till, action: Taken) => unknown,
  ) => sagaWithCallback((action: Taken) => worker(till, action));

  yield takeLeading([makePayment.type, makeTokenPayment.type], atTill(payByCard));
  yield takeLeading(makeApplePayment.type, atTill(payByApplePay));
  yield takeLeading(initApplePayment.type, sagaWithCallback(openVendorSession));
  yield takeLeading(makePaymentWithInvoiceTest.type, atTill(payByTestInvoice));
}

const payByCard = (till: Till, action: ReturnType<typeof makePayment | typeof makeTokenPayment>) =>
  settle(
    creditCardPaymentProcessed,
    makeTokenPayment.match(action)
      ? askHub(till, getApi().makeTokenPayment, action.payload.creditCardPaymentData)
      : askHub(till, getApi().makePayment, action.payload.creditCardPaymentData),
  );

function* payByApplePay(till: Till, { payload }: ReturnType<typeof makeApplePayment>) {
  yield* askHub(till, getApi().makeApplePayment, payload.applePaymentData);
  return true;
}

type Pay<Body> = (
  token: Token,
  bookingNumber: string,
  body: Body,
  language?: string,
) => Promise<ApiResponse<PaymentResult>>;

const askHub = <Body>(till: Till, operation: Pay<Body>, body: Body) =>
  till(noBookingFor('submitCreditCard'), function* (bookingNumber) {
    const result = dataOf(
      yield* askAsBuyer((token, language) => operation(token, bookingNumber, body, language)),
    );
    if (result.error) throw new RequestFailure(result.error.message || 'unknown');
    return result;
  });

function* payByTestInvoice(till: Till) {
  yield* till(noBookingFor('paymentInvoiceTest'), sendTestInvoice);
}

function* sendTestInvoice(bookingNumber: string) {
  const answer = yield* askAsBuyer((token, language) =>
    getApi().salePaymentInvoice(token, bookingNumber, { paymentMethodCode: 'NONE_INV' }, language),
  );
  if (!answer.ok) throw new RequestFailure(refusalOf(answer)?.detail || 'unknown');
  return PAID;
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
