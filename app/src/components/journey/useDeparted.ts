import { type APITypes, Utils } from '@zenta/core';
import { useReducer } from 'react';
import { useInterval } from '#app/design-system/hooks/useInterval';

type Journey = { departureStation: { departureTimestamp?: APITypes.Instant } };

const SECOND_MS = 1000;

const hasLeft = ({ departureStation: { departureTimestamp } }: Journey) =>
  !!departureTimestamp && new Date(departureTimestamp) <= Utils.clock.now();

/** The journeys that have left, also while they are on the screen. */
export function useDeparted<Shown extends Journey>(journeys: readonly Shown[]) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const departed = journeys.filter(hasLeft);
  useInterval(() => {
    if (journeys.filter(hasLeft).length !== departed.length) redraw();
  }, SECOND_MS);

  return departed;
}
