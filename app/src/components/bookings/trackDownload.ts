import type { APITypes } from '@zenta/core';
import { pushMessaging } from '#app/tracking/push/pushMessaging';

export function trackDownload(booking: APITypes.BookingRecord) {
  pushMessaging.trackDownloadedBookingEvent(booking, 'outbound');
  pushMessaging.trackDownloadedBookingEvent(booking, 'inbound');
}
