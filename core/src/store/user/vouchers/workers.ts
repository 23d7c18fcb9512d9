import { takeLatest } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { dataFrom } from '../../responses';
import { sagaWithCallback } from '../../saga';
import { settle } from '../../settle';
import { askAsCustomer } from '../auth/askAsCustomer';
import { fetchedVouchers, fetchVouchers } from './actions';
import { userVouchersStatusSelector } from './selectors';

export function* userVouchersSaga() {
  yield takeLatest(fetchVouchers.type, sagaWithCallback(loadVouchers));
}

function* loadVouchers() {
  yield* settle(fetchedVouchers, dataFrom(askAsCustomer(getApi().crmGetVouchers)), {
    isAwaited: userVouchersStatusSelector,
  });
}
