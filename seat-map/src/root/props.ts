import type { ReactNode } from 'react';
import type { ApiConfig } from '../api/client';
import type { SeatMapParameters } from '../data/parameters';
import type { FloorName, SeatMapData } from '../data/seatMapData';
import type { Platform } from '../selection/filter';
import type { LostSeat } from '../selection/lostSeats';
import type { SubmitResult } from '../selection/submit';
import type { SeatMapColors } from '../theme';

export type SeatMapProps = {
  API: ApiConfig;
  parameters: SeatMapParameters;
  theme?: { colors?: Record<string, string> };
  /** A refresh has shown that chosen seats were taken. They are no longer in the selection. */
  onSeatsLost?(seats: LostSeat[]): void;
  onFullTrain?(): void;
  onHasNotEnoughSeats?(): void;
  priceFormatter?(price: number): string;
  /** Shown while the first response is awaited. */
  loader?: ReactNode;
  /** Shown when the first load has failed. */
  renderFailure?(retry: () => void): ReactNode;
  children(results: SeatMapRenderProps): ReactNode;
};

export type SeatMapRenderProps = {
  seatsForSelectedPassenger?: Partial<Record<string, { price?: number; color?: string }>>;
  numberOfSeats: { allocated: number; total: number };
  totalPrice: number;
  carriageSelected?: number;
  floorSelected: FloorName;
  reset(): void;
  applySeatsFilter(seatTypeCode: string, platform: Platform): void;
  seatsFilter: string | null;
  noFilteredSeatsAvailable: boolean;
  submit(): Promise<SubmitResult>;
  readOnlyData: SeatMapData;
  trainIsFull: boolean;
  colorsBySeatCode: SeatMapColors;
};
