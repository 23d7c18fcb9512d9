import { takeLeading } from 'redux-saga/effects';
import { getApi } from '../../api';
import { askPublicly } from '../APIAuth/askPublicly';
import { bodyOf } from '../responses';
import { sagaWithCallback } from '../saga';
import { getAppCardBrands, initAppPayment, initWebPayment } from './actions';

/** The first request wins, so that a double tap starts no second payment. */
export function* watchPaymentInit() {
  yield takeLeading(initAppPayment.type, sagaWithCallback(initInApp));
  yield takeLeading(initWebPayment.type, sagaWithCallback(initOnWeb));
  yield takeLeading(getAppCardBrands.type, sagaWithCallback(findCardBrands));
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
