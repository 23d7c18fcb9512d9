/*
 * Keeps the state of the latest voucher refund, from its request to its result, until the
 * traveller confirms having read it.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { RecreditResult } from '../../../api/records';
import { restarted, settled, type RequestState } from '../../request';
import type { FailureRecord } from '../refund/failureRecord';
import { confirmRefundVoucher, refundedVoucher, refundVoucher } from './actions';

const INITIAL_STATE: RequestState<RecreditResult, FailureRecord> = {};

export const refundVoucherReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(refundVoucher, restarted);
  builder.addCase(refundedVoucher, settled);
  // Goes back to the empty state, so the result that was read is not shown again.
  builder.addCase(confirmRefundVoucher, () => INITIAL_STATE);
});
