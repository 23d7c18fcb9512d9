/*
 * Keeps the state of a seat map as plain values: the carriage and floor in view, the passenger
 * being seated, who has which seat, and the seat type filter with its results. getInitialSelection
 * builds the first state from the loaded data, and seatMapReducer derives the later ones by
 * copying, without altering the state it was given. A passenger's seat can move the view, and a
 * newly allocated seat can end the filter, so one action may change several fields together.
 */
import type { Passenger } from '../data/parameters';
import {
  findSeat,
  type FloorName,
  isSameSeat,
  type SeatMapData,
  type SeatMapSeat,
} from '../data/seatMapData';
import { warn } from '../debug';

/** By passenger id. */
export type ChosenSeats = Partial<Record<string, SeatMapSeat>>;
export type CountsByCarriage = Partial<Record<number, number>>;

export type SeatMapSelection = {
  carriage?: number;
  floor: FloorName;
  passengers: string[];
  passenger?: string;
  seats: ChosenSeats;
  /** A seat type code. */
  seatsFilter: string | null;
  carriagesFilteredSeatsCount: CountsByCarriage;
  noFilteredSeatsAvailable: boolean;
};

export type SelectionAction =
  | { type: 'SELECT_CARRIAGE'; payload: number }
  | { type: 'TOGGLE_FLOOR' }
  | { type: 'SELECT_PASSENGER'; payload: string }
  | { type: 'ALLOCATE_SEAT'; payload: SeatMapSeat }
  | { type: 'REMOVE_PASSENGER_SEATS'; payload: string[] }
  | { type: 'SET_SEATS_FILTER'; payload: string }
  | { type: 'SET_CARRIAGES_FILTERED_SEATS_COUNT'; payload: CountsByCarriage }
  | { type: 'SET_NO_FILTERED_SEATS_AVAILABLE'; payload: boolean }
  | { type: 'RESET'; payload: SeatMapSelection };

const NO_FILTER = {
  seatsFilter: null,
  carriagesFilteredSeatsCount: {},
  noFilteredSeatsAvailable: false,
};

const viewOf = (seat?: SeatMapSeat) => seat && { carriage: seat.carriageNumber, floor: seat.floor };

export function getInitialSelection(
  passengers: Passenger[],
  data: SeatMapData,
  allocateInitialSeats = false,
): SeatMapSelection {
  const carriages = Object.values(data.carriages);
  // The carriage named by the data wins, then the first that is not full, then the first of all.
  // Object.values lists integer keys in ascending order, so "first" means the lowest carriage
  // number.
  const carriage =
    data.firstAvailableCarriageNumber ??
    (carriages.find(({ isFull }) => !isFull) ?? carriages[0])?.carriageNumber;
  const floors = data.carriages[`${carriage}`]?.floors;
  const held = allocateInitialSeats
    ? passengers.map(({ id, seat }) => [id, findSeat(data, seat)] as const)
    : [];

  // The order counts: the view of the first passenger's seat must come after the default carriage
  // and floor to replace them. Spreading undefined adds nothing, so without such a seat the
  // defaults stay.
  return {
    carriage,
    floor: floors?.down.isFull && floors.up ? 'up' : 'down',
    ...viewOf(held[0]?.[1]),
    passengers: passengers.map(({ id }) => id),
    passenger: passengers[0]?.id,
    seats: Object.fromEntries(held),
    ...NO_FILTER,
  };
}

export function seatMapReducer(state: SeatMapSelection, action: SelectionAction): SeatMapSelection {
  switch (action.type) {
    case 'SELECT_CARRIAGE':
      return { ...state, carriage: action.payload };
    case 'TOGGLE_FLOOR':
      return { ...state, floor: state.floor === 'down' ? 'up' : 'down' };
    case 'SELECT_PASSENGER':
      // A passenger without a seat leaves the view where it is.
      return { ...state, passenger: action.payload, ...viewOf(state.seats[action.payload]) };
    case 'ALLOCATE_SEAT':
      return withSeat(state, action.payload);
    case 'REMOVE_PASSENGER_SEATS':
      return {
        ...state,
        seats: Object.fromEntries(
          Object.entries(state.seats).filter(([id]) => !action.payload.includes(id)),
        ),
      };
    case 'SET_SEATS_FILTER':
      // Choosing the active filter again turns it off. The counts go in both cases, as they belong
      // to the former filter.
      return {
        ...state,
        ...NO_FILTER,
        seatsFilter: action.payload === state.seatsFilter ? null : action.payload,
      };
    case 'SET_CARRIAGES_FILTERED_SEATS_COUNT':
      return { ...state, carriagesFilteredSeatsCount: action.payload };
    case 'SET_NO_FILTERED_SEATS_AVAILABLE':
      return { ...state, noFilteredSeatsAvailable: action.payload };
    case 'RESET':
      return action.payload;
  }
}

function withSeat(state: SeatMapSelection, seat: SeatMapSeat): SeatMapSelection {
  const { passenger, passengers, seats } = state;
  if (passenger === undefined) {
    warn('passenger must be selected in order to assign a seat');
    return state;
  }

  // If ada has seat 11 and picks ben's 12, ben gets 11. If ada had none, ben's key stays with
  // undefined as its value.
  const holder = Object.keys(seats).find(id => isSameSeat(seats[id], seat));
  // The turn passes to the next passenger, and the last one stays selected. A seat of another type
  // than the filter's clears the filter.
  return {
    ...state,
    // Whoever had the seat gets the one that is left for it.
    seats: { ...seats, ...(holder && { [holder]: seats[passenger] }), [passenger]: seat },
    passenger: passengers[passengers.indexOf(passenger) + 1] ?? passenger,
    ...(seat.seatType.code !== state.seatsFilter && NO_FILTER),
  };
}
