import type { APITypes } from '@zenta/core';
import { useInterval } from '#app/design-system/hooks/useInterval';

const RETRY_MS = 10_000;

/**
 * Whether tickets could not be loaded: some, or all. They are requested until the network is back.
 * After a change, the device may hold those of some trains only.
 */
export function useMissingTickets(
  hasFailed: boolean,
  tickets: APITypes.TicketSegment[] | undefined,
  load: () => void,
) {
  const areSomeMissing = tickets
    ? tickets.some(({ isInDoubt, passengers }) => isInDoubt && !passengers)
    : hasFailed;
  useInterval(load, areSomeMissing ? RETRY_MS : undefined);
  return {
    areSomeMissing,
    areMissing: areSomeMissing && !tickets?.some(train => train.passengers),
  };
}
