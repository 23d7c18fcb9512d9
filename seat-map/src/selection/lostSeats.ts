import type { SeatAddress } from '../data/parameters';
import { findSeat, type SeatMapData } from '../data/seatMapData';
import type { ChosenSeats } from './selection';

export type LostSeat = SeatAddress & { passengerId: string };

/** The chosen seats that are no longer on offer. */
export const lostSeatsOf = (seats: ChosenSeats, data: SeatMapData) =>
  Object.entries(seats).flatMap(([passengerId, seat]): LostSeat | [] => {
    if (!seat || findSeat(data, seat)?.available) return [];
    return { passengerId, carriageNumber: seat.carriageNumber, seatNumber: seat.seatNumber };
  });
