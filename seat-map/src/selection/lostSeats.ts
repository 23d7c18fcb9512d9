import type { Passenger, SeatAddress } from '../data/parameters';
import { findSeat, isSameSeat, type SeatMapData } from '../data/seatMapData';
import type { ChosenSeats } from './selection';

export type LostSeat = SeatAddress & { passengerId: string };

/** The chosen seats that are no longer on offer. The data shows a passenger's own seat as taken too. */
export const lostSeatsOf = (seats: ChosenSeats, passengers: Passenger[], data: SeatMapData) =>
  Object.entries(seats).flatMap(([passengerId, seat]): LostSeat | [] => {
    const held = passengers.find(({ id }) => id === passengerId)?.seat;
    if (!seat || isSameSeat(seat, held) || findSeat(data, seat)?.available) return [];
    return { passengerId, carriageNumber: seat.carriageNumber, seatNumber: seat.seatNumber };
  });
