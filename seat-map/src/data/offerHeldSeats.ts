import type { Passenger } from './parameters';
import { findSeat, type SeatMapCarriage, type SeatMapData } from './seatMapData';

const seatsOf = ({ floors: { down, up } }: SeatMapCarriage) => [
  ...Object.values(down.seats),
  ...Object.values(up?.seats ?? {}),
];

/**
 * Puts the seats that the passengers hold on offer to them. The back end marks those as taken, in
 * their pictures too, so each gets the picture of a free seat of its type, if there is one.
 */
export function offerHeldSeats(data: SeatMapData, passengers: Passenger[]) {
  const free = Object.values(data.carriages)
    .flatMap(seatsOf)
    .filter(seat => seat.available);

  for (const passenger of passengers) {
    const seat = findSeat(data, passenger.seat);
    if (!seat || seat.available) continue;

    const { seatType, reversed } = seat;
    const alike = free.find(
      other => other.seatType.code === seatType.code && other.reversed === reversed,
    );
    seat.available = true;
    seat.seatType = { ...seatType, icon: alike?.seatType.icon ?? '' };
    const carriage = data.carriages[seat.carriageNumber]!;
    carriage.isFull = false;
    carriage.floors[seat.floor]!.isFull = false;
  }
  return data;
}
