import type { APITypes, CommonTypes } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useInterval } from '#app/design-system/hooks/useInterval';

type Selectors = {
  ticketsErrorSelector(state: CommonTypes.RootState): string | undefined;
};

const RETRY_MS = 10_000;

/**
 * Whether tickets could not be loaded: some, or all. They are requested until the network is back.
 * After a change, the device may hold those of some trains only.
 */
export function useMissingTickets(
  { selectors }: { selectors: Selectors },
  tickets: APITypes.TicketSegment[] | undefined,
  load: () => void,
) {
  const hasFailed = !!useSelector(selectors.ticketsErrorSelector);
  const areSomeMissing = tickets
    ? tickets.some(({ isInDoubt, passengers }) => isInDoubt && !passengers)
    : hasFailed;
  useInterval(load, areSomeMissing ? RETRY_MS : undefined);
  return {
    areSomeMissing,
    areMissing: areSomeMissing && !tickets?.some(train => train.passengers),
  };
}
