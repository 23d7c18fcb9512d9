/*
 * Defines the actions for refunds that start from a link. Details and payment each have a request
 * and a result action, which the sagas and the reducer share. The form link has no result action,
 * because its answer goes to a callback.
 */
import { createAction } from '@reduxjs/toolkit';
import type { RefundForm } from '../../../api/operations/afterSale';
import type { RecreditResult, RefundDetails } from '../../../api/records';
import { asPayload, createActionWithCallback, createResultAction } from '../../actions';
import type { FailureRecord } from './failureRecord';

/** What a refund link leads to: an amount, or a message in its place. */
export type RefundAnswer = RefundDetails | RecreditResult;

export const fetchPreRefundDetails = createAction(
  'afterSale/refund/fetchPreDetails',
  (token: string) => ({ payload: { token } }),
);
/**
 * A message that replaces the amount counts as data here, which leaves the failure record for
 * requests that bring neither.
 */
export const fetchedPreRefundDetails = createResultAction<RefundAnswer, FailureRecord>(
  'afterSale/refund/fetchedPreDetails',
);

export const getRefundFormLink = createActionWithCallback<{ url: string }>()(
  'afterSale/refund/getFormLink',
  asPayload<RefundForm>,
);

export const submitRefundPayment = createAction(
  'afterSale/refund/submitPayment',
  (voucherCode: string, token: string, encryptedData: string) => ({
    payload: { voucherCode, token, encryptedData },
  }),
);
export const submittedRefundPayment = createResultAction<object, FailureRecord>(
  'afterSale/refund/submittedPayment',
);
