import type { BookingRecord, Direction } from '#core/api/records';
import { byDirection } from '#core/booking/directions';
import { isCancelled } from '#core/booking/trains';
import { isBeforeToday } from './rules';

type Obstacle = 'tripCancelled' | 'ticketAwaitingRedemption' | 'pastJourney';

/** Why the seats of each journey cannot be offered for resale; null where nothing is in the way. */
export type SellerRegistrationStatus = Record<Direction, Obstacle | null>;

export function getSellerRegistrationStatus(
  booking?: BookingRecord,
): SellerRegistrationStatus | undefined {
  const cancelled = byDirection(direction => isCancelled(booking?.[direction]));
  const past = byDirection(direction =>
    isBeforeToday(booking?.[direction]?.arrivalStation.arrivalTimestamp),
  );
  const onOffer = byDirection((direction): Obstacle | null =>
    booking?.[direction]?.vedereviro?.waitingSlot ? 'ticketAwaitingRedemption' : null,
  );

  if (cancelled.outbound || cancelled.inbound)
    return byDirection(direction => (cancelled[direction] ? 'tripCancelled' : onOffer[direction]));
  if (past.outbound)
    return byDirection(direction => (past[direction] ? 'pastJourney' : onOffer[direction]));
  return past.inbound && !onOffer.outbound && !onOffer.inbound ? undefined : onOffer;
}
