import type { BookingRecord } from '#core/api/records';
import type { ApiResponse } from '#core/api/response';
import type { Ask } from '#core/store/ask';
import { RequestFailure } from '#core/store/failure';
import type { RequestState } from '#core/store/request';
import { select } from '#core/store/saga';
import type { RootState } from '#core/store/state';
import type { MaybeStale, StaleActions } from './staleBooking';

/** Where the sale or the after-sale stores its booking, and how it calls the back end for it. */
export interface BookingGateway {
  slice(state: RootState): RequestState<BookingRecord, unknown> & MaybeStale;
  actions: StaleActions;
  ask: Ask;
  /**
   * Reads the booking with its pending changes. In the sale it first finishes the release of a seat that
   * was cut off, which books options again, and it may renew the hold.
   */
  askForRecord(booking: BookingRecord): Generator<unknown, ApiResponse<BookingRecord>>;
  /** Whether the back end's record shows that what was due has been paid or confirmed. */
  isPaid(record: BookingRecord, due: BookingRecord): boolean;
  /** The back end drops a change that is not paid in time, and keeps the booking. */
  dropsChanges?: boolean;
}

/** Nothing more is to be taken for it: it is paid, or the bank still has to decide. */
export const isSettled = (gateway: BookingGateway, record: BookingRecord, due: BookingRecord) =>
  record.paymentPending || gateway.isPaid(record, due);

export const noBookingFor = (action: string) =>
  `Booking must be created before dispatching ${action} action`;

export function* requireBooking(gateway: BookingGateway, failure: string) {
  const { data: booking } = yield* select(gateway.slice);
  if (!booking?.bookingNumber) throw new RequestFailure(failure);
  return booking;
}
