import type { BookedStation, Direction } from '#core/api/records';
import { now } from '#core/utils/time/clock';

type Trip = { cancelled: boolean; departure: BookedStation; arrival: BookedStation };

/** Of the trips that are still to be made or under way, the one that leaves first. */
export function nextTripBooking<Candidate extends Trip>(trips: Candidate[]) {
  const leavesAt = ({ departure }: Trip) => Date.parse(departure.departureTimestamp ?? '');
  const isAhead = ({ arrival }: Trip) =>
    Date.parse(arrival.arrivalTimestamp ?? '') > now().getTime();

  const ahead = trips.filter(trip => !trip.cancelled && isAhead(trip));
  return ahead.sort((a, b) => leavesAt(a) - leavesAt(b))[0] ?? null;
}

type Resale = Partial<Record<Direction, { waitingSlot: number | null } | null>> | undefined;
type Exchange = { outboundExchange?: boolean; inboundExchange?: boolean };

const isChosenAndOnOffer = (resale: Resale, exchange: Exchange) => [
  exchange.outboundExchange && resale?.outbound?.waitingSlot,
  exchange.inboundExchange && resale?.inbound?.waitingSlot,
];

/** Whether the traveller wants to exchange a ticket that is on offer for resale. */
export const hasSelectedTripPendingResale = (resale: Resale, exchange: Exchange) =>
  isChosenAndOnOffer(resale, exchange).some(Boolean);

export const hasSelectedTripPendingResaleBothWay = (resale: Resale, exchange: Exchange) =>
  isChosenAndOnOffer(resale, exchange).every(Boolean);
