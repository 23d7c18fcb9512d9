import { createAction } from '@reduxjs/toolkit';
import type { BookingRecord } from '../../../api/records';
import { createActionWithCallback, createResultAction } from '../../actions';

export const fetchBooking = createActionWithCallback<BookingRecord>()(
  'afterSale/booking/fetch',
  (bookingNumber: string) => ({ payload: { bookingNumber } }),
);
/** With whole bookings only: each success is kept on the device. */
export const fetchedBooking = createResultAction<BookingRecord>('afterSale/booking/fetched');

/** Gives up the changes that are not confirmed yet. */
export const revertAfterSale = createActionWithCallback()('afterSale/revert');
export const revertedAfterSale = createAction('afterSale/reverted');

export const resetAfterSaleBooking = createAction('afterSale/booking/reset');
