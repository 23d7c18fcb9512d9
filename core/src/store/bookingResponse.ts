import { failureOf, refusalOf } from '#core/api';
import type { BookingRecord, OperationalError } from '#core/api/records';
import type { ApiResponse } from '#core/api/response';
import { FailedResponse } from './responses';

/** A text, but for a refused voucher the back end's own record. */
export type BookingFailure = string | OperationalError;

const RESALE_NOT_CONFIRMED = 16401;

export const RESALE_FAILED = 'VEDEREVIRO_BOOKING_CONFIRMATION_FAILED';

/** For a booking that was bought from another traveller and could not be confirmed. */
export const resaleFailureOf = (code?: number) =>
  code === RESALE_NOT_CONFIRMED ? RESALE_FAILED : undefined;

/** A booking response without `error: null` is a failure. */
export const isBooking = (
  response: ApiResponse<BookingRecord>,
): response is ApiResponse<BookingRecord> & { ok: true; data: BookingRecord } =>
  response.ok && response.data?.error === null;

export function bookingOf(response: ApiResponse<BookingRecord>, failure = failureOf(response)) {
  if (!isBooking(response)) throw new FailedResponse(response, failure);
  return response.data;
}

/** For responses that can report a resale which could not be confirmed. */
export const firmBookingOf = (response: ApiResponse<BookingRecord>) =>
  bookingOf(response, resaleFailureOf(refusalOf(response)?.error?.code));
