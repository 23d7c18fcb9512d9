import type {
  BookingRecord,
  Day,
  Direction,
  Option,
  StationRecord,
  Travel,
} from '#core/api/records';
import { journeyOptionsOf } from '#core/booking/bookedOptions';
import { isCancelled } from '#core/booking/trains';
import type { Traveler } from '#core/booking/travelers';
import { isHerited } from './overrides';

/** Origin and destination are those of the exchanged journey itself, also for the inbound. */
export interface ExchangeSearchParams {
  bookingNumber: string;
  origin: StationRecord;
  destination: StationRecord;
  /** Unset for the inbound of a booking whose outbound is cancelled. */
  outboundDate?: Day;
  inboundDate?: Day | null;
  nbAnimal?: number;
  nbBabies?: number;
  passengers: Traveler[];
  options?: Option[];
  /** The days on each side of a searched date whose best prices are shown: 1 to 10. */
  bestPricesDaysAmplitude?: number;
}

interface Sources {
  booking?: BookingRecord;
  /** The journey's stations, as records of the station list. */
  stations: { origin?: StationRecord; destination?: StationRecord };
  /** When both journeys are exchanged: the return's day, as chosen with the outbound journey. */
  searchedInboundDate?: Day | null;
}

export function getExchangeSearchParams(
  direction: Direction,
  { booking, stations: { origin, destination }, searchedInboundDate }: Sources,
): ExchangeSearchParams | undefined {
  if (!booking?.[direction] || !origin || !destination) return undefined;

  const outboundDate = dayOf(booking.outbound);
  const inboundDate = searchedInboundDate || dayOf(booking.inbound);
  const params = {
    bookingNumber: booking.bookingNumber,
    origin,
    destination,
    inboundDate,
    nbAnimal: booking.nbAnimal || undefined,
    nbBabies: booking.nbBabies || undefined,
    passengers: booking.passengers,
    options: journeyOptionsOf(booking[direction]),
  };

  if (direction === 'outbound') return { ...params, outboundDate };
  if (!outboundDate) return params;

  const isBackTooEarly = !!inboundDate && inboundDate < outboundDate;
  return { ...params, outboundDate, inboundDate: isBackTooEarly ? outboundDate : inboundDate };
}

/** A cancelled journey has no day, and sets no limit to the other one. */
const dayOf = (travel?: Travel | null) => (isCancelled(travel) ? undefined : travel?.serviceDate);

/** The booked trains bound the search, unless they are cancelled or about to be exchanged too. */
export function getSearchBounds(
  booking: BookingRecord,
  exchanged: Partial<Record<Direction, boolean>>,
) {
  const { outbound, inbound } = booking;
  if (exchanged.inbound && isCancelled(outbound)) return {};

  const isInboundStaying = !(exchanged.outbound && exchanged.inbound) && !isCancelled(inbound);
  return {
    outboundArrivalTimestamp: isCancelled(outbound)
      ? undefined
      : outbound?.arrivalStation.arrivalTimestamp,
    inboundDepartureTimestamp: isInboundStaying
      ? inbound?.departureStation.departureTimestamp
      : undefined,
  };
}

/** What the back end needs to price the days to which a booked journey can move. */
export const getPricingTerms = (
  booking: BookingRecord,
  direction: Direction,
  areBothExchanged: boolean,
) => ({
  options: journeyOptionsOf(booking[direction]),
  herited: isHerited(booking[direction], areBothExchanged),
});
