import { takeLeading } from 'redux-saga/effects';
import { getApi } from '../../api';
import { askPublicly } from '../APIAuth/askPublicly';
import { sagaWithCallback } from '../saga';
import { getAppCardBrands, initAppPayment, initWebPayment } from './actions';

/** The first request wins, so that a double tap starts no second payment. */
export function* watchPaymentInit() {
  yield takeLeading(initAppPayment.type, sagaWithCallback(initInApp));
  yield takeLeading(initWebPayment.type, sagaWithCallback(initOnWeb));
  yield takeLeading(getAppCardBrands.type, sagaWithCallback(findCardBrands));
}

const initInApp = ({ payload: { bookingNumber } }: ReturnType<typeof initAppPayment>) =>
  askPublicly((token, language) => getApi().initAppPayment(token, bookingNumber, language));

const initOnWeb = ({ payload: { bookingNumber } }: ReturnType<typeof initWebPayment>) =>
  askPublicly((token, language) => getApi().initWebPayment(token, bookingNumber, language));

function* findCardBrands({ payload }: ReturnType<typeof getAppCardBrands>) {
  const found = yield* askPublicly((token, language) =>
    getApi().getAppCardBrands(token, payload.bookingNumber, payload.cardNumber, language),
  );
  return found?.cardBrands ?? [];
}
