import type { GeolocationTypes } from '@zenta/core';

export const POSITION_TIMEOUT = 3;

type PositionOptions = { timeout: number; maximumAge: 0; highAccuracy: boolean };

export type Location = {
  requestPermission(): Promise<boolean>;
  /** Rejects with a `code`, which is `POSITION_TIMEOUT` when no position came in time. */
  position(options: PositionOptions): Promise<GeolocationTypes.Position>;
};
