import { createReducer } from '@reduxjs/toolkit';
import type { Voucher } from '../../../api/records';
import { restarted, settled, type RequestState } from '../../request';
import { isLogoutStep } from '../auth/actions';
import { fetchedVouchers, fetchVouchers } from './actions';

export const INITIAL_STATE: RequestState<Voucher[]> = {};

export const vouchersReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchVouchers, restarted);
  builder.addCase(fetchedVouchers, (state, result) => settled(state, result));
  builder.addMatcher(isLogoutStep, () => INITIAL_STATE);
});
