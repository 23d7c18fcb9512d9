import { failureOf, refusalOf } from '#core/api';
import type { BookingRecord } from '#core/api/records';
import type { ApiResponse } from '#core/api/response';
import { resaleFailureOf } from './afterSale/resaleFailure';
import { RequestFailure } from './failure';

/** A booking response without `error: null` is a failure. */
export const isBooking = (
  response: ApiResponse<BookingRecord>,
): response is ApiResponse<BookingRecord> & { ok: true; data: BookingRecord } =>
  response.ok && response.data?.error === null;

export function bookingOf(response: ApiResponse<BookingRecord>, failure = failureOf(response)) {
  if (!isBooking(response)) throw new RequestFailure(failure);
  return response.data;
}

/** For responses that can report a resale which could not be confirmed. */
export const firmBookingOf = (response: ApiResponse<BookingRecord>) =>
  bookingOf(response, resaleFailureOf(refusalOf(response)?.error?.code));
