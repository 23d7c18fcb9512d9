import { createContext, useContext } from 'react';
import type { ApiConfig } from '../api/client';
import type { Passenger, SeatMapParameters } from '../data/parameters';
import type { SeatMapData } from '../data/seatMapData';
import type { SeatMapActions } from '../selection/actions';
import type { SeatMapSelection } from '../selection/selection';
import { seatMapDefaultTheme, type SeatMapTheme } from '../theme';

export type SeatMapContext = {
  config: { API: ApiConfig; theme: SeatMapTheme };
  parameters: SeatMapParameters;
  selection: SeatMapSelection;
  actions: SeatMapActions;
  data: SeatMapData;
  passengersWithSeat: Passenger[];
  hasBabyPassengers: boolean;
  babyPassengersCount: number;
  utils: { priceFormatter?(price: number): string };
};

export const Context = createContext<SeatMapContext | undefined>(undefined);

/** Apart from the selection, so that what only needs colours is not drawn again at each choice. */
export const ThemeContext = createContext(seatMapDefaultTheme);

export function useSeatMap() {
  const context = useContext(Context);
  if (!context)
    throw new Error(
      'context is undefined, please verify you are calling useSeatMap() as child of a <SeatMap> component',
    );
  return context;
}

const inWholeEuros = (price?: number) => `${typeof price === 'number' ? Math.round(price) : '-'}€`;

export const useActions = () => useSeatMap().actions;
export const useSeatMapParams = () => useSeatMap().parameters;
export const useTheme = () => useContext(ThemeContext);
export const usePriceFormatter = () => useSeatMap().utils.priceFormatter ?? inWholeEuros;
