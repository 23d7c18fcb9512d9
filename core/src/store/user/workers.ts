import { fork } from 'redux-saga/effects';
import { userAccountSaga } from './account/workers';
import { userAuthSaga } from './auth/workers';
import { userBookingsSaga } from './bookings';
import { userVouchersSaga } from './vouchers';

export function* userSaga() {
  for (const watcher of [userAuthSaga, userAccountSaga, userBookingsSaga, userVouchersSaga])
    yield fork(watcher);
}
