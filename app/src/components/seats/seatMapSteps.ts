import type { Destination } from '#app/design-system/navigation';
import type { SalesRoutes } from '#app/routes';

const SEAT_MAPS = [
  ['outboundFirstSegmentHasSeatMap', 'outbound', 0],
  ['outboundSecondSegmentHasSeatMap', 'outbound', 1],
  ['inboundFirstSegmentHasSeatMap', 'inbound', 0],
  ['inboundSecondSegmentHasSeatMap', 'inbound', 1],
] as const;

type SeatMapFlags = Partial<Record<(typeof SEAT_MAPS)[number][0], boolean>>;

/** The next seat map of a sale: the first, or the one after `current`. Nothing when none is left. */
export function nextSeatMap(
  flags: SeatMapFlags,
  current?: SalesRoutes['SeatMap'],
): Destination<SalesRoutes> | undefined {
  const steps = SEAT_MAPS.filter(([flag]) => flags[flag]);
  const position = steps.findIndex(
    ([, direction, index]) => direction === current?.direction && index === current.segmentIndex,
  );
  const next = steps[position + 1];
  if (!next) return undefined;

  const [, direction, segmentIndex] = next;
  return ['SeatMap', { direction, trackingSubKey: direction, segmentIndex }];
}
