import type { APITypes } from '@zenta/core';
import { fontFamilies } from '#app/design-system/theme/typeface';
import { deviceInfo } from '#app/phone/device/deviceInfo';
import { fireAndForget } from '#app/phone/fireAndForget';
import { push as sdk } from '#app/phone/notifications/push';
import type { PushUserChange } from '#app/phone/notifications/push.types';
import type { TrackedBooking } from '#app/tracking/trackedBooking';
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

/** One direction of a booking. */
type Trip = {
  bookingNumber: string;
  isReturnTrip: boolean;
  direction: APITypes.Direction;
  segments: TrackedBooking['outbound']['segments'];
};

const tripOf = (booking: TrackedBooking, direction: APITypes.Direction): Trip => ({
  bookingNumber: booking.bookingNumber,
  isReturnTrip: !!booking.inbound,
  direction,
  segments: booking[direction]?.segments ?? [],
});

/** Return trip or single, then the direction, then the train's rank or D for direct: "AR_A_2". */
const tripTypeOf = ({ isReturnTrip, direction, segments }: Trip, segmentIndex: number) =>
  [
    isReturnTrip ? 'AR' : 'AS',
    direction === 'inbound' ? 'R' : 'A',
    segments.length > 1 ? segmentIndex + 1 : 'D',
  ].join('_');

const getSegmentTripType = (
  booking: TrackedBooking,
  direction: APITypes.Direction,
  segmentIndex: number,
) => tripTypeOf(tripOf(booking, direction), segmentIndex);

function trackDownloadedTrip(trip: Trip) {
  trip.segments.forEach((segment, index) => {
    const { serviceDate, serviceName, departureStation, arrivalStation } = segment;

    trackEvent('downloaded_ticket_trains', {
      idTrip: trip.bookingNumber,
      tripType: tripTypeOf(trip, index),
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

const trackDownloadedBookingEvent = (
  booking: TrackedBooking,
  direction: APITypes.Direction = 'outbound',
) => trackDownloadedTrip(tripOf(booking, direction));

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
  trackDownloadedTrip,
  trackDownloadedBookingEvent,
};
