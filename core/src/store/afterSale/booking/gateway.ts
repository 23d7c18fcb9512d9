import { getApi } from '#core/api';
import { holdsChange } from '#core/booking/comparison';
import type { BookingGateway } from '#core/store/common/changes/gateway';
import { askWithBookingToken } from '../auth/workers';
import { askWithoutLeftover } from './leftovers';
import { bookingSlice, staleActions } from './state';

export const afterSaleGateway: BookingGateway = {
  slice: bookingSlice,
  actions: staleActions,
  ask: askWithoutLeftover,
  askForRecord: ({ bookingNumber }) =>
    askWithBookingToken((token, language) =>
      getApi().afterSaleGetBookingWithoutRevert(token, bookingNumber, language),
    ),

  dropsChanges: true,
  /**
   * An expired change leaves nothing to pay either, and the back end may have modified the booking
   * since. Not every back end says when it was modified.
   */
  isPaid: (record, due) =>
    !record.expiryTimestamp &&
    !record.paymentPending &&
    !record.crcPending &&
    (!record.lastModified || record.lastModified !== due.lastModified) &&
    holdsChange(record, due),
};
