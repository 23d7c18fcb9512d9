import type { APITypes } from '@zenta/core';
import { pushMessaging } from '../../tracking/push/pushMessaging';

export function trackDownload(booking: APITypes.BookingRecord) {
  pushMessaging.trackDownloadedBookingEvent(booking, 'outbound');
  pushMessaging.trackDownloadedBookingEvent(booking, 'inbound');
}
