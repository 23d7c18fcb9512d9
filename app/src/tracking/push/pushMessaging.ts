import type { APITypes } from '@zenta/core';
import { fontFamilies } from '../../design-system/theme/typeface';
import { deviceInfo } from '../../phone/device/deviceInfo';
import { fireAndForget } from '../../phone/fireAndForget';
import { push as sdk } from '../../phone/notifications/push';
import type { PushUserChange } from '../../phone/notifications/push.types';
import type { TrackedBooking } from '../trackedBooking';
import { type EventData, toPushEventData } from './eventData';

const tell = (call: () => unknown) => fireAndForget(call, 'Push messaging failed');
const saveUser = (change: PushUserChange) => tell(() => sdk.saveUser(change));

async function advertisingId() {
  try {
    const { id, isTrackingLimited } = await deviceInfo.advertising();
    return isTrackingLimited ? null : id;
  } catch {
    return null;
  }
}

const trackEvent = (name: string, data?: EventData) =>
  tell(() => (data ? sdk.trackEvent?.(name, '', toPushEventData(data)) : sdk.trackEvent?.(name)));

/** Return trip or single, then the direction, then the train's rank or D for direct: "AR_A_2". */
function getSegmentTripType(
  booking: TrackedBooking,
  direction: APITypes.Direction,
  segmentIndex: number,
) {
  const hasConnection = (booking[direction]?.segments.length ?? 0) > 1;

  return [
    booking.inbound ? 'AR' : 'AS',
    direction === 'inbound' ? 'R' : 'A',
    hasConnection ? segmentIndex + 1 : 'D',
  ].join('_');
}

function trackDownloadedBookingEvent(
  booking: TrackedBooking,
  direction: APITypes.Direction = 'outbound',
) {
  booking[direction]?.segments.forEach((segment, index) => {
    const { serviceDate, serviceName, departureStation, arrivalStation } = segment;

    trackEvent('downloaded_ticket_trains', {
      idTrip: booking.bookingNumber,
      tripType: getSegmentTripType(booking, direction, index),
      date: serviceDate,
      trainNumber: serviceName,
      dateTrainDeparture: `${serviceDate}_${serviceName}_${departureStation.UICStationCode}`,
      departureDate: departureStation.departureTimestamp,
      departureStationUic: departureStation.UICStationCode,
      arrivalDate: arrivalStation.arrivalTimestamp,
      arrivalStationUic: arrivalStation.UICStationCode,
    });
  });
}

export const pushMessaging = {
  init() {
    tell(() => sdk.setInAppFonts(fontFamilies));
    tell(sdk.refreshToken);
    tell(async () => sdk.saveUser({ attributionIdentifier: await advertisingId() }));
  },

  /** In-app messages are held back until this is called. */
  setIsReady: () =>
    tell(() => {
      sdk.leaveDoNotDisturb();
      sdk.showWaitingMessage();
    }),

  identifyUser: (identifier: string, firstname: string) => saveUser({ identifier, firstname }),
  setFirstName: (firstname: string) => saveUser({ firstname }),
  resetIdentifier: () => saveUser({ identifier: null }),
  addThematiqueOptinTag: (addTag: string) => saveUser({ addTag }),
  removeThematiqueOptinTag: (removeTag: string) => saveUser({ removeTag }),

  trackEvent,
  getSegmentTripType,
  trackDownloadedBookingEvent,
};
