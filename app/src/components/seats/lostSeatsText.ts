import type { LostSeat } from '@zenta/seat-map';

type Plural = { one: string; other: string };
type Words = { head: Plural; and: string; body: Plural; tail: string };

/** "Seats 12 (3) and 14 (3) are no longer available, please…" */
export function lostSeatsText(seats: LostSeat[], { head, and, body, tail }: Words) {
  const count = seats.length > 1 ? 'other' : 'one';
  const list = seats.map(seat => ` ${seat.seatNumber} (${seat.carriageNumber}) `).join(and);
  return `${head[count]}${list}${body[count]} ${tail}`;
}
