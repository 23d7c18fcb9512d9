import dayjs, { type ConfigType } from 'dayjs';
import type { BookingRecord } from '#core/api/records';
import { now } from '#core/utils/time/clock';

/** How long after its departure a train may still be running. */
const UPCOMING_GRACE_HOURS = 8;

/** A return trip is dated by its return. */
const getBookingTimestamp = ({ inbound, outbound }: BookingRecord) =>
  dayjs((inbound ?? outbound)?.departureStation?.departureTimestamp ?? now());

/** True for the bookings to keep: those of the last year, and all to come. */
export const filterVeryOldBookings = (today: ConfigType) => (booking: BookingRecord) =>
  dayjs(today).diff(getBookingTimestamp(booking), 'year') < 1;

/** Both lists begin with the booking nearest to now. */
export function groupAndSortBookingsByPastState(bookings: BookingRecord[]) {
  const threshold = dayjs(now()).subtract(UPCOMING_GRACE_HOURS, 'hour');
  const isUpcoming = (booking: BookingRecord) => getBookingTimestamp(booking).isAfter(threshold);
  const byDate = (a: BookingRecord, b: BookingRecord) =>
    getBookingTimestamp(a).diff(getBookingTimestamp(b));

  return {
    upcoming: bookings.filter(isUpcoming).sort(byDate),
    old: bookings.filter(booking => !isUpcoming(booking)).sort((a, b) => byDate(b, a)),
  };
}
