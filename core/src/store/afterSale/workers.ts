import { fork } from 'redux-saga/effects';
import { afterSaleAuthSaga } from './auth/workers';

export function* afterSaleRootSaga() {
  yield fork(afterSaleAuthSaga);
}
