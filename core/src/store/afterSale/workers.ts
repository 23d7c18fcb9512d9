import { fork } from 'redux-saga/effects';
import { afterSaleAuthSaga } from './auth/workers';
import { watchAfterSaleBooking } from './booking/workers';
import { watchAfterSaleTickets } from './tickets/workers';

export function* afterSaleRootSaga() {
  yield fork(afterSaleAuthSaga);
  yield fork(watchAfterSaleBooking);
  yield fork(watchAfterSaleTickets);
}
