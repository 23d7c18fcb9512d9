import { createReducer } from '@reduxjs/toolkit';
import { takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { Voucher } from '#core/api/records';
import { createActionWithCallback, createResultAction } from '#core/store/actions';
import { restarted, renewed, type RequestState } from '#core/store/request';
import { dataFrom } from '#core/store/responses';
import { sagaWithCallback } from '#core/store/saga';
import { settle } from '#core/store/settle';
import type { RootState } from '#core/store/state';
import { askAsCustomer } from './auth/crmToken';
import { hasLeft } from './auth/state';

export const fetchVouchers = createActionWithCallback()('user/vouchers/fetchVouchers');
export const fetchedVouchers = createResultAction<Voucher[]>('user/vouchers/fetchedVouchers');

const INITIAL_STATE: RequestState<Voucher[]> = {};

export const vouchersReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchVouchers, restarted);
  builder.addCase(fetchedVouchers, (state, result) => renewed(state, result));
  builder.addMatcher(hasLeft, () => INITIAL_STATE);
});

export function* userVouchersSaga() {
  yield takeLatest(fetchVouchers.type, sagaWithCallback(loadVouchers));
}

function* loadVouchers() {
  yield* settle(fetchedVouchers, dataFrom(askAsCustomer(getApi().crmGetVouchers)), {
    isAwaited: userVouchersStatusSelector,
  });
}

const NONE: Voucher[] = [];

const userVouchersStatusSelector = (state: RootState) => state.user.vouchers.status;
export const userVouchersSelector = (state: RootState) => state.user.vouchers.data ?? NONE;

export const vouchers = {
  actions: { fetchVouchers },
  selectors: {
    userVouchersStatusSelector,
    userVouchersErrorSelector: (state: RootState) => state.user.vouchers.error,
    userVouchersSelector,
  },
};
