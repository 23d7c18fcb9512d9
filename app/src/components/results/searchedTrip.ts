import type { APITypes, SaleTypes } from '@zenta/core';

/** The exchange of a return has no outbound day when the outbound journey is cancelled. */
export type SearchedTrip = Omit<SaleTypes.JourneySearchParams, 'outboundDate'> & {
  outboundDate?: APITypes.Day;
};

/** A return that would lie before the new outbound day moves with it. */
export function withDay<Trip extends SearchedTrip>(
  trip: Trip,
  direction: APITypes.Direction,
  day: APITypes.Day,
): Trip {
  if (direction === 'inbound') return { ...trip, inboundDate: day };

  const isReturnPassed = !!trip.inboundDate && trip.inboundDate < day;
  return { ...trip, outboundDate: day, ...(isReturnPassed && { inboundDate: day }) };
}

export type WiderStations = Partial<Pick<SearchedTrip, 'origin' | 'destination'>>;

export const widened = <Trip extends SearchedTrip>(
  trip: Trip,
  { origin, destination }: WiderStations,
): Trip => ({
  ...trip,
  origin: origin ?? trip.origin,
  destination: destination ?? trip.destination,
});
