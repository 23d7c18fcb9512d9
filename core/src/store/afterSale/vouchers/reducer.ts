import { createReducer } from '@reduxjs/toolkit';
import type { Voucher } from '../../../api/records';
import { loading, settled, type RequestState } from '../../request';
import { fetchedVouchers, fetchVouchers } from './actions';

const INITIAL_STATE: RequestState<Voucher[]> = {};

export const vouchersReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchVouchers, loading);
  builder.addCase(fetchedVouchers, settled);
});
