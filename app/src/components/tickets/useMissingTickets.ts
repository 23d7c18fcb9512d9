import type { APITypes, CommonTypes } from '@zenta/core';
import { useSelector } from 'react-redux';
import { useInterval } from '#app/design-system/hooks/useInterval';

type Selectors = {
  ticketsErrorSelector(state: CommonTypes.RootState): string | undefined;
};

const RETRY_MS = 10_000;

/** Whether the tickets could not be loaded. If so, they are requested until the network is back. */
export function useMissingTickets(
  { selectors }: { selectors: Selectors },
  tickets: APITypes.TicketSegment[] | undefined,
  load: () => void,
) {
  const areMissing = !!useSelector(selectors.ticketsErrorSelector) && !tickets;
  useInterval(load, areMissing ? RETRY_MS : undefined);
  return areMissing;
}
