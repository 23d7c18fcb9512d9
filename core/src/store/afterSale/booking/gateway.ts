import { getApi } from '#core/api';
import type { BookingGateway } from '#core/store/common/changes/gateway';
import { askForBooking } from '../auth/workers';
import { bookingSlice, staleActions } from './state';

export const afterSaleGateway: BookingGateway = {
  slice: bookingSlice,
  actions: staleActions,
  ask: askForBooking,
  askForRecord: ({ bookingNumber }) =>
    askForBooking((token, language) =>
      getApi().afterSaleGetBookingWithoutRevert(token, bookingNumber, language),
    ),

  dropsChanges: true,
  /**
   * An expired change leaves nothing to pay either, but the booking then has its old price, even if
   * the back end has modified it since.
   */
  isPaid: (record, due) =>
    !record.expiryTimestamp &&
    !record.paymentPending &&
    !record.crcPending &&
    record.lastModified !== due.lastModified &&
    record.price === due.price,
};
