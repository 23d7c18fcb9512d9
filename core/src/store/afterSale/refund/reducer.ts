/*
 * Keeps the details and the payment of a refund as two separate requests. Each restarts and
 * settles on its own actions, so paying leaves the loaded details alone.
 */
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { restarted, settled, type RequestState } from '../../request';
import * as actions from './actions';
import type { FailureRecord } from './failureRecord';

/**
 * An empty object means that nothing was asked: it has no status.
 */
const NO_DETAILS: RequestState<actions.RefundAnswer, FailureRecord> = {};
const NO_PAYMENT: RequestState<object, FailureRecord> = {};

export const refundReducer = combineReducers({
  details: createReducer(NO_DETAILS, builder => {
    builder.addCase(actions.fetchPreRefundDetails, restarted);
    builder.addCase(actions.fetchedPreRefundDetails, settled);
  }),
  payment: createReducer(NO_PAYMENT, builder => {
    builder.addCase(actions.submitRefundPayment, restarted);
    builder.addCase(actions.submittedRefundPayment, settled);
  }),
});
