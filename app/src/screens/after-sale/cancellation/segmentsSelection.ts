import { type APITypes, Utils } from '@zenta/core';

type Direction = APITypes.Direction;
type Segment = Pick<APITypes.Segment, 'cancelOverrides'> & { state?: APITypes.Segment['state'] };

export type Journeys = Partial<Record<Direction, { segments: Segment[] } | null>>;

/** One flag for each train. A journey that the booking lacks has no list. */
export type Flags = Partial<Record<Direction, boolean[]>>;

const OTHER = { outbound: 'inbound', inbound: 'outbound' } as const;

/** The train itself is disrupted. The others can only be cancelled along with such a train. */
const hasOwnOverride = ({ cancelOverrides }: Segment) =>
  !!cancelOverrides?.some(({ herited }) => !herited);

/** Refunded already: it cannot be chosen again, and frees the others as a ticked train does. */
export const isRefunded = ({ state }: Segment) => state === 'Cancelled';

const isFullyInherited = (segments: Segment[] = []) =>
  segments.every(({ cancelOverrides }) => cancelOverrides?.every(({ herited }) => herited));

const forBoth = (flagsOf: (direction: Direction) => boolean[] | undefined): Flags => ({
  outbound: flagsOf('outbound'),
  inbound: flagsOf('inbound'),
});

export const noTicks = (journeys: Journeys) =>
  forBoth(direction => journeys[direction]?.segments.map(() => false));

export const disabledBoxes = (journeys: Journeys, ticks: Flags) =>
  forBoth(direction => {
    const segments = journeys[direction]?.segments;
    const other = OTHER[direction];
    const isGone = (each: Direction) => (segment: Segment, index: number) =>
      isRefunded(segment) || !!ticks[each]?.[index];
    const isOwnTicked = segments?.some(
      (segment, index) => hasOwnOverride(segment) && isGone(direction)(segment, index),
    );
    const followsOther =
      isFullyInherited(segments) &&
      journeys[other]?.segments.some(hasOwnOverride) &&
      journeys[other]?.segments.every(isGone(other));

    return segments?.map(
      segment => isRefunded(segment) || (!hasOwnOverride(segment) && !isOwnTicked && !followsOther),
    );
  });

export type Tick = [direction: Direction, index: number, value: boolean];

/** A fully inherited journey is ticked as a whole, and a box that gets disabled loses its tick. */
export function withTick(journeys: Journeys, ticks: Flags, ...[direction, index, value]: Tick) {
  const isWhole = isFullyInherited(journeys[direction]?.segments);
  const wanted: Flags = {
    ...ticks,
    [direction]: ticks[direction]?.map((tick, at) => (isWhole || at === index ? value : tick)),
  };
  const disabled = disabledBoxes(journeys, wanted);

  return forBoth(each => wanted[each]?.map((tick, at) => tick && !disabled[each]?.[at]));
}

/** What the ticked trains cost. Only whole journeys have a price, so a part of one gives nothing. */
export function priceOfTicked(journeys: { price: number; ticks?: boolean[] }[]) {
  const touched = journeys.filter(({ ticks }) => ticks?.some(Boolean));
  if (touched.length === 0 || !touched.every(({ ticks }) => ticks?.every(Boolean)))
    return undefined;
  return Utils.price.roundPrice(touched.reduce((total, { price }) => total + price, 0));
}
