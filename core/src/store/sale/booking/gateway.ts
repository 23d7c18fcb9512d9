/*
 * Gives the shared code for booking changes its access to the sale: the slice, the actions and
 * requests made as the buyer. `askForRecord` gets the current record by the first way that works:
 * finishing a seat release, reading the booking, or renewing its hold.
 */
import { getApi } from '#core/api';
import type { BookingRecord } from '#core/api/records';
import type { Operation } from '#core/store/ask';
import type { BookingGateway } from '#core/store/common/changes/gateway';
import { isDenied, mayDiffer } from '#core/store/common/changes/lostResponses';
import { select } from '#core/store/saga';
import { askAsBuyer } from '../ensureSaleToken';
import { vedereviroAssignSellersMatchingIdSelector } from '../vedereviro/state';
import { finishRelease, inTurn } from './seatRelease';
import { bookingSlice, staleActions } from './state';

export const saleGateway: BookingGateway = {
  slice: bookingSlice,
  actions: staleActions,
  ask: askAsBuyer,

  *askForRecord(booking: BookingRecord) {
    // A finished release already brings a record, which saves the reading. If it brings none, the
    // booking is read as usual.
    const released = booking.seatRelease && (yield* inTurn(finishRelease));
    if (released) return released;

    const { bookingNumber, customer } = booking;
    const response = yield* askAsBuyer((token, language) =>
      getApi().saleGetBooking(token, { bookingNumber, contactEmail: customer?.email }, language),
    );
    if (!isDenied(response) || !(yield* mayDiffer(saleGateway, booking))) return response;

    // The lost change may have replaced the e-mail that opens the booking. A new hold needs none.
    return yield* askAsBuyer(yield* renewalOf(bookingNumber));
  },

  /** No longer a hold, and not waiting for the bank. */
  isPaid: record => !record.expiryTimestamp && !record.paymentPending,
};

/**
 * Returns the request without sending it, so the caller decides how it is sent. The matching id is
 * read here, before that, and goes out as null when there is none.
 */
export function* renewalOf(bookingNumber: string): Generator<unknown, Operation<BookingRecord>> {
  const matchingId = yield* select(vedereviroAssignSellersMatchingIdSelector);
  return (token, language) =>
    getApi().saleRefreshBooking(token, bookingNumber, matchingId ?? null, language);
}
