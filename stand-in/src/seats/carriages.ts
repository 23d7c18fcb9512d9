import { range } from '../frame/lists';
import type { Speed } from '../railway/timetable';

export type SeatType = 'FR_STANDARD' | 'FR_PLUG' | 'FR_SOLO';
export type FloorName = 'down' | 'up';
export type Layout = 'standard' | 'plug' | 'solo' | 'bar';

export interface Seat {
  carriage: number;
  number: string;
}

interface PlannedSeat extends Seat {
  type: SeatType;
  x: number;
  y: number;
  isReversed: boolean;
}

export interface Carriage {
  number: number;
  layout: Layout;
  floors: { name: FloorName; seats: PlannedSeat[] }[];
}

/** In the units of a floor plan. */
export const PLAN = { width: 240, height: 600, seat: 40, firstRow: 100, row: 56, rows: 8 };

const row = (type: SeatType, ...places: number[]) => places.map(x => ({ type, x }));

const ROWS: Record<Layout, { type: SeatType; x: number }[]> = {
  standard: row('FR_STANDARD', 16, 60, 140, 184),
  plug: row('FR_PLUG', 16, 60, 140, 184),
  solo: [...row('FR_SOLO', 28), ...row('FR_PLUG', 140, 184)],
  bar: [],
};

function seatsOfFloor(carriage: number, layout: Layout, firstNumber: number): PlannedSeat[] {
  return range(PLAN.rows)
    .flatMap(index =>
      ROWS[layout].map(place => ({
        ...place,
        y: PLAN.firstRow + index * PLAN.row,
        isReversed: index < PLAN.rows / 2,
      })),
    )
    .map((place, index) => ({ ...place, carriage, number: String(firstNumber + index) }));
}

const compose = (floors: FloorName[], layouts: Layout[]): Carriage[] =>
  layouts.map((layout, index) => ({
    number: index + 1,
    layout,
    floors: floors.map((name, level) => ({
      name,
      seats: seatsOfFloor(index + 1, layout, level * 100 + 1),
    })),
  }));

export const CARRIAGES: Record<Speed, Carriage[]> = {
  high: compose(
    ['down', 'up'],
    ['solo', 'solo', 'plug', 'bar', 'standard', 'standard', 'standard', 'standard'],
  ),
  classic: compose(['down'], ['solo', 'standard', 'standard', 'standard']),
};

const allSeats = (speed: Speed) =>
  CARRIAGES[speed].flatMap(({ floors }) => floors.flatMap(({ seats }) => seats));

/** By carriage, then by number. */
export const SEATS = { high: allSeats('high'), classic: allSeats('classic') };

export const keyOfSeat = ({ carriage, number }: Seat) => `${carriage}/${number}`;

export const findSeat = (speed: Speed, { carriage, number }: Seat) =>
  SEATS[speed].find(seat => seat.carriage === carriage && seat.number === number);
