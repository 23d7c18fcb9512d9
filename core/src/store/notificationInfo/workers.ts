import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../api';
import { ensureBookingToken } from '../afterSale/auth/ensureBookingToken';
import { tokenSelector as bookingTokenSelector } from '../afterSale/auth/selectors';
import { dataOf } from '../responses';
import { call, sagaWithCallback, select } from '../saga';
import { settle } from '../settle';
import { whileLoggedIn } from '../user/auth/askAsCustomer';
import { ensureCrmToken } from '../user/auth/ensureCrmToken';
import { tokenSelector as crmTokenSelector } from '../user/auth/selectors';
import { fetchedNotificationInfo, fetchNotificationInfo } from './actions';

export function* watchNotificationInfo() {
  yield takeLatest(fetchNotificationInfo.type, sagaWithCallback(getNotificationInfoSaga));
}

export const getNotificationInfoSaga = () =>
  settle(fetchedNotificationInfo, askForInfo(), {
    isAwaited: state => state.notificationInfo.status,
  });

function* askForInfo() {
  const bookingToken = (yield* select(bookingTokenSelector)) && (yield* ensureBookingToken());
  const crmToken = (yield* select(crmTokenSelector)) && (yield* ensureCrmToken());

  const asking = call(getApi().getNotificationInfo, crmToken ?? bookingToken);
  return dataOf(yield* whileLoggedIn(asking));
}
