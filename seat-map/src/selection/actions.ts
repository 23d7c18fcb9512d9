import type { Dispatch } from 'react';
import type { SeatMapSeat } from '../data/seatMapData';
import type { CountsByCarriage, SeatMapSelection, SelectionAction } from './selection';

export type SeatMapActions = ReturnType<typeof createActions>;

export const createActions = (dispatch: Dispatch<SelectionAction>, restart: SeatMapSelection) => ({
  selectCarriage: (payload: number) => dispatch({ type: 'SELECT_CARRIAGE', payload }),
  selectPassenger: (payload: string) => dispatch({ type: 'SELECT_PASSENGER', payload }),
  toggleFloor: () => dispatch({ type: 'TOGGLE_FLOOR' }),
  allocateSeat: (payload: SeatMapSeat) => dispatch({ type: 'ALLOCATE_SEAT', payload }),
  removePassengerSeats: (payload: string[]) =>
    dispatch({ type: 'REMOVE_PASSENGER_SEATS', payload }),
  setSeatsFilter: (payload: string) => dispatch({ type: 'SET_SEATS_FILTER', payload }),
  setCarriagesFilteredSeatsCount: (payload: CountsByCarriage) =>
    dispatch({ type: 'SET_CARRIAGES_FILTERED_SEATS_COUNT', payload }),
  setNoFilteredSeatsAvailable: (payload: boolean) =>
    dispatch({ type: 'SET_NO_FILTERED_SEATS_AVAILABLE', payload }),
  resetSeatMap: () => dispatch({ type: 'RESET', payload: restart }),
});
