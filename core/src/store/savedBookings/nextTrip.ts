import type {
  BookedStation,
  BookingRecord,
  Direction,
  Segment,
  ServiceInfo,
  StationRecord,
  Travel,
} from '#core/api/records';
import { getServiceInfoSummary, type ServiceInfoSummary } from '#core/booking/serviceInfoSummary';
import { getOriginDestinationNames, type StationNames } from '#core/booking/stationNames';
import { hasArrived, isCancelled } from '#core/booking/trains';
import { describeBooking } from './summary';

/** The one direction of a booking that the home tab shows. */
export interface NextDepartureTrip extends ReturnType<typeof describeBooking> {
  direction: Direction;
  cancelled: boolean;
  departure: BookedStation;
  arrival: BookedStation;
  cancelOverrides: NonNullable<Segment['cancelOverrides']>;
  rebookOverrides: Travel['rebookOverrides'];
  segments: (Segment & { isCancelled: boolean; origin: StationNames; destination: StationNames })[];
  nbBabies: number;
  infoService?: ServiceInfoSummary;
}

/** How the trains of one direction are running. Without `data` the last request has failed. */
export interface TripServiceInfo {
  bookingNumber: string;
  direction: Direction;
  data?: ServiceInfo[];
}

/** Null when the trip is over. */
export function savedBookingToNextDepartureTrip(
  booking: BookingRecord,
  stations: StationRecord[],
): NextDepartureTrip | null {
  const direction = booking.outbound && !hasArrived(booking.outbound) ? 'outbound' : 'inbound';
  const travel = booking[direction];
  if (!travel || hasArrived(travel)) return null;

  const { departureStation: departure, arrivalStation: arrival } = travel;
  const segments = travel.segments ?? [];
  return {
    ...describeBooking(booking, [departure, arrival], stations),
    direction,
    cancelled: isCancelled(travel),
    departure,
    arrival,
    cancelOverrides: segments.flatMap(segment => segment.cancelOverrides ?? []),
    rebookOverrides: travel.rebookOverrides,
    segments: segments.map(segment => ({
      ...segment,
      ...getOriginDestinationNames(segment.departureStation, segment.arrivalStation, stations),
      isCancelled: isCancelled(segment),
    })),
    nbBabies: booking.nbBabies,
  };
}

export function nextDepartureTripWithServiceInfo(
  trip: NextDepartureTrip | null,
  info?: TripServiceInfo,
): NextDepartureTrip | null {
  if (!trip || info?.bookingNumber !== trip.bookingReference || info.direction !== trip.direction)
    return trip;

  const infoService = getServiceInfoSummary(trip.segments, info.data);
  return infoService ? { ...trip, infoService } : trip;
}
