import { createAction } from '@reduxjs/toolkit';
import type { RecreditResult } from '../../../api/records';
import { createResultAction } from '../../actions';
import type { FailureRecord } from '../refund/failureRecord';

/** With a booking number only for a voucher of the customer's account. */
export const refundVoucher = createAction(
  'afterSale/voucher/refund',
  (voucherCode: string, associatedBookingNumber?: string) => ({
    payload: { voucherCode, associatedBookingNumber },
  }),
);
export const refundedVoucher = createResultAction<RecreditResult, FailureRecord>(
  'afterSale/voucher/refunded',
);

/** The traveller has read the result. */
export const confirmRefundVoucher = createAction('afterSale/voucher/confirmRefund');
