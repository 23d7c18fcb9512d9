import { put, takeLatest } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { dataOf } from '../../putResult';
import { sagaWithCallback } from '../../saga';
import { askAsCustomer, reportingTo } from '../auth/askAsCustomer';
import { fetchedVouchers, fetchVouchers } from './actions';
import { userVouchersStatusSelector } from './selectors';

export function* userVouchersSaga() {
  const failed = (failure: string) => fetchedVouchers(undefined, failure);
  const worker = reportingTo(userVouchersStatusSelector)(failed, loadVouchers);
  yield takeLatest(fetchVouchers.type, sagaWithCallback(worker));
}

function* loadVouchers() {
  yield put(fetchedVouchers(dataOf(yield* askAsCustomer(getApi().crmGetVouchers))));
}
