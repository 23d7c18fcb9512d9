import { isAnyOf, type Action } from '@reduxjs/toolkit';
import type { BookingRecord } from '#core/api/records';
import { isProvisional } from '#core/booking/afterSale/rules';
import {
  cancelledJourneysBooking,
  confirmedBooking,
  fetchedBooking,
  fetchedBookingWithoutRevert,
} from './state';

export type FirmResult = Action & { payload: BookingRecord; meta?: { unmerged: BookingRecord } };

/** The payload may hold the amounts of the change just paid, which are for its confirmation only. */
export const firmBookingIn = ({ payload, meta }: FirmResult) => meta?.unmerged ?? payload;

const canBringFirmBooking = isAnyOf(
  fetchedBooking,
  fetchedBookingWithoutRevert,
  confirmedBooking,
  cancelledJourneysBooking,
);

/**
 * A result that the device may store. A pending change can expire without any response saying so.
 */
export const isFirmResult = (action: Action): action is FirmResult =>
  canBringFirmBooking(action) &&
  !action.error &&
  (!isProvisional(action.payload) || !!action.payload.paymentPending);
