import { takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { AppPaymentInit } from '#core/api/records';
import { askPublicly } from './APIAuth';
import { createActionWithCallback } from './actions';
import { isOpen } from './common/payment/bill';
import { bodyOf } from './responses';
import { sagaWithCallback } from './saga';
import type { RootState } from './state';

const ofBooking = (bookingNumber: string) => ({ payload: { bookingNumber } });

export const initAppPayment = createActionWithCallback<AppPaymentInit>()(
  'payment/app/init',
  ofBooking,
);

export const initWebPayment = createActionWithCallback<object>()('payment/web/init', ofBooking);

/** The first brand is the card's default. */
export const getAppCardBrands = createActionWithCallback<string[]>()(
  'payment/app/getCardBrands',
  (bookingNumber: string, cardNumber: string) => ({ payload: { bookingNumber, cardNumber } }),
);

/**
 * The newest request wins: who has gone back and returns need not wait for the one from before. A
 * double tap starts one payment, since a request that is replaced never calls back.
 */
export function* watchPaymentInit() {
  yield takeLatest(initAppPayment.type, sagaWithCallback(initInApp));
  yield takeLatest(initWebPayment.type, sagaWithCallback(initOnWeb));
  yield takeLatest(getAppCardBrands.type, sagaWithCallback(findCardBrands));
}

function* initInApp({ payload }: ReturnType<typeof initAppPayment>) {
  const response = yield* askPublicly((token, language) =>
    getApi().initAppPayment(token, payload.bookingNumber, language),
  );
  return bodyOf(response);
}

function* initOnWeb({ payload }: ReturnType<typeof initWebPayment>) {
  const response = yield* askPublicly((token, language) =>
    getApi().initWebPayment(token, payload.bookingNumber, language),
  );
  return bodyOf(response);
}

function* findCardBrands({ payload }: ReturnType<typeof getAppCardBrands>) {
  const response = yield* askPublicly((token, language) =>
    getApi().getAppCardBrands(token, payload.bookingNumber, payload.cardNumber, language),
  );
  return bodyOf(response)?.cardBrands ?? [];
}

/**
 * Whether something is being paid or confirmed, or its outcome has yet to be shown. Until then nothing
 * from outside may move the traveller or empty a booking.
 */
const isPayingSelector = ({ sale, afterSale }: RootState) =>
  isOpen(sale.bill) || isOpen(afterSale.bill);

/** The money has been asked for, so the traveller can no longer go back and change the booking. */
const isPaymentSentSelector = ({ sale, afterSale }: RootState) =>
  sale.bill.stage === 'sent' || afterSale.bill.stage === 'sent';

export const Payment = {
  actions: { initAppPayment, initWebPayment, getAppCardBrands },
  selectors: { isPayingSelector, isPaymentSentSelector },
};
