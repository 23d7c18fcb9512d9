import type {
  BookedStation,
  BookingRecord,
  BookingSummaryRecord,
  StationRecord,
} from '#core/api/records';
import { findStationFirstSynonymByCode } from '#core/booking/stationNames';
import { isCancelled } from '#core/booking/trains';

export interface SavedBookingSummary extends BookingSummaryRecord {
  origin: string;
  destination: string;
  email: string;
}

/**
 * The booking summary that a list item and the next trip share, for a journey between two stations.
 */
export function describeBooking(
  { bookingNumber, customer, outbound, inbound }: BookingRecord,
  [origin, destination]: (BookedStation | undefined)[],
  stations: StationRecord[],
) {
  const synonymsOf = (station?: BookedStation) => [
    findStationFirstSynonymByCode(stations, station?.UICStationCode) ?? '',
  ];
  return {
    bookingReference: bookingNumber,
    email: customer?.email ?? '',
    origin: origin?.name ?? '',
    originSynonyms: synonymsOf(origin),
    destination: destination?.name ?? '',
    destinationSynonyms: synonymsOf(destination),
    trainOutboundTravelDate: outbound?.serviceDate ?? '',
    trainInboundTravelDate: inbound?.serviceDate,
  };
}

export function savedBookingToBookingSummary(
  booking: BookingRecord,
  stations: StationRecord[],
): SavedBookingSummary {
  const { outbound, inbound } = booking;
  const ends = outbound
    ? [outbound.departureStation, outbound.arrivalStation]
    : [inbound?.arrivalStation, inbound?.departureStation];

  return {
    ...describeBooking(booking, ends, stations),
    cancelled: isCancelled(outbound) && (!inbound || isCancelled(inbound)),
    outboundCancelled: isCancelled(outbound),
    inboundCancelled: isCancelled(inbound),
  };
}
