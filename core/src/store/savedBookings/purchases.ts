import type { BookingAndTickets } from '../../api/records';

/**
 * A sale whose payment has started, and whose tickets are not on the device yet. It may be paid
 * without the app knowing: the response was lost, or the app was closed at the bank's page.
 */
export interface Purchase {
  bookingNumber: string;
  email?: string;
  startedAtMs: number;
}

/** Far longer than a bank takes to answer. A booking that is unknown by then was never paid. */
const GIVE_UP_AFTER_MS = 86_400_000;

/** The purchases to request again, after a response that returned the bookings in `found`. */
export const stillAwaited = (purchases: Purchase[], found: BookingAndTickets[], nowMs: number) =>
  purchases.filter(
    ({ bookingNumber, startedAtMs }) =>
      nowMs - startedAtMs < GIVE_UP_AFTER_MS &&
      !found.some(({ booking }) => booking.bookingNumber === bookingNumber),
  );
