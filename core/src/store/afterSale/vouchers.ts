import { createReducer } from '@reduxjs/toolkit';
import { takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { Voucher } from '#core/api/records';
import { createActionWithCallback, createResultAction } from '#core/store/actions';
import { loading, settled, type RequestState } from '#core/store/request';
import { dataOf } from '#core/store/responses';
import { settle } from '#core/store/settle';
import type { RootState } from '#core/store/state';
import { askWithBookingToken } from './auth/workers';
import { heldBooking, noBookingFor } from './booking/change';
import { forOpenBooking } from './dropping';

export const fetchVouchers = createActionWithCallback<Voucher[]>()('afterSale/vouchers/fetch');
export const fetchedVouchers = createResultAction<Voucher[]>('afterSale/vouchers/fetched');

const INITIAL_STATE: RequestState<Voucher[]> = {};

export const vouchersReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchVouchers, loading);
  builder.addCase(fetchedVouchers, settled);
});

export function* watchAfterSaleVouchers() {
  yield takeLatest(fetchVouchers.type, forOpenBooking(loadVouchers));
}

const loadVouchers = () => settle(fetchedVouchers, askForVouchers());

function* askForVouchers() {
  const { bookingNumber } = yield* heldBooking(noBookingFor('fetchVouchers'));
  const response = yield* askWithBookingToken((token, language) =>
    getApi().afterSaleGetVouchers(token, bookingNumber, language),
  );
  return dataOf(response);
}

const vouchersSlice = (state: RootState) => state.afterSale.vouchers;

export const vouchers = {
  actions: { fetchVouchers },
  selectors: {
    vouchersStatusSelector: (state: RootState) => vouchersSlice(state).status,
    vouchersErrorSelector: (state: RootState) => vouchersSlice(state).error,
    vouchersDataSelector: (state: RootState) => vouchersSlice(state).data,
  },
};
