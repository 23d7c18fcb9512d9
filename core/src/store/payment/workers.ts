import { takeLeading } from 'redux-saga/effects';
import { getApi } from '../../api';
import { askPublicly } from '../APIAuth/askPublicly';
import { bodyOf } from '../answers';
import { sagaWithCallback } from '../saga';
import { getAppCardBrands, initAppPayment, initWebPayment } from './actions';

/** The first request wins, so that a double tap starts no second payment. */
export function* watchPaymentInit() {
  yield takeLeading(initAppPayment.type, sagaWithCallback(initInApp));
  yield takeLeading(initWebPayment.type, sagaWithCallback(initOnWeb));
  yield takeLeading(getAppCardBrands.type, sagaWithCallback(findCardBrands));
}

function* initInApp({ payload }: ReturnType<typeof initAppPayment>) {
  const answer = yield* askPublicly((token, language) =>
    getApi().initAppPayment(token, payload.bookingNumber, language),
  );
  return bodyOf(answer);
}

function* initOnWeb({ payload }: ReturnType<typeof initWebPayment>) {
  const answer = yield* askPublicly((token, language) =>
    getApi().initWebPayment(token, payload.bookingNumber, language),
  );
  return bodyOf(answer);
}

function* findCardBrands({ payload }: ReturnType<typeof getAppCardBrands>) {
  const answer = yield* askPublicly((token, language) =>
    getApi().getAppCardBrands(token, payload.bookingNumber, payload.cardNumber, language),
  );
  return bodyOf(answer)?.cardBrands ?? [];
}
