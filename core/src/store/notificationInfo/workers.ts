import { put, takeLatest } from 'redux-saga/effects';
import { getApi } from '../../api';
import { ensureBookingToken } from '../afterSale/auth/ensureBookingToken';
import { tokenSelector as bookingTokenSelector } from '../afterSale/auth/selectors';
import { dataOf } from '../putResult';
import { call, sagaWithCallback, select } from '../saga';
import { reportingTo, whileLoggedIn } from '../user/auth/askAsCustomer';
import { ensureCrmToken } from '../user/auth/ensureCrmToken';
import { tokenSelector as crmTokenSelector } from '../user/auth/selectors';
import { fetchedNotificationInfo, fetchNotificationInfo } from './actions';

export function* watchNotificationInfo() {
  const failed = (failure: string) => fetchedNotificationInfo(undefined, failure);
  const worker = reportingTo(state => state.notificationInfo.status)(
    failed,
    getNotificationInfoSaga,
  );
  yield takeLatest(fetchNotificationInfo.type, sagaWithCallback(worker));
}

export function* getNotificationInfoSaga() {
  const bookingToken = (yield* select(bookingTokenSelector)) && (yield* ensureBookingToken());
  const crmToken = (yield* select(crmTokenSelector)) && (yield* ensureCrmToken());

  const asking = call(getApi().getNotificationInfo, crmToken ?? bookingToken);
  const info = dataOf(yield* whileLoggedIn(asking));
  yield put(fetchedNotificationInfo(info));
  return info;
}
