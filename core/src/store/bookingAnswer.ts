import { failureOf, refusalOf } from '../api';
import type { BookingRecord } from '../api/records';
import type { ApiResponse } from '../api/response';
import { resaleFailureOf } from './afterSale/resaleFailure';
import { RequestFailure } from './failure';

/** A booking response without `error: null` is a failure. */
export const isBooking = (
  answer: ApiResponse<BookingRecord>,
): answer is ApiResponse<BookingRecord> & { ok: true; data: BookingRecord } =>
  answer.ok && answer.data?.error === null;

export function bookingOf(answer: ApiResponse<BookingRecord>, failure = failureOf(answer)) {
  if (!isBooking(answer)) throw new RequestFailure(failure);
  return answer.data;
}

/** For responses that can report a resale which could not be confirmed. */
export const firmBookingOf = (answer: ApiResponse<BookingRecord>) =>
  bookingOf(answer, resaleFailureOf(refusalOf(answer)?.error?.code));
