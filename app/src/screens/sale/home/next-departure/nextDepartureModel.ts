import type { APITypes, Store } from '@zenta/core';
import { markedStation } from '#app/components/journey/timing/timingModel';

export type NextDepartureTrip = NonNullable<
  ReturnType<typeof Store.SavedBookings.selectors.nextDepartureTripSelector>
>;

type Segment = NextDepartureTrip['segments'][number];

/** `id` is its position in the trip, which is also that of its tickets. */
export type ShownSegment = Segment & { id: string };

export const isDrawable = ({ segments, departure, arrival }: NextDepartureTrip) =>
  segments.length > 0 && !!departure && !!arrival;

export const shownSegmentsOf = ({ segments }: NextDepartureTrip): ShownSegment[] =>
  segments
    .map((segment, index) => ({ ...segment, id: String(index) }))
    .filter(segment => !segment.isCancelled);

/** The first disruption that is not inherited from another train, if it has a text. */
function disruptionOf(segments: APITypes.Segment[]) {
  const own = segments
    .map(segment => segment.cancelOverrides?.[0])
    .find(override => override?.herited === false);
  if (!own?.displayPinkTitle && !own?.displayPinkMessage) return undefined;
  return { title: own.displayPinkTitle ?? '', message: own.displayPinkMessage };
}

/** The trip's running state, as the header shows it. */
export function nextDepartureModel({ segments, infoService }: NextDepartureTrip, isOpen: boolean) {
  const summary = infoService?.delayEventSummary;
  const disruption = disruptionOf(segments);
  const hasConnection = segments.length > 1;
  const { travelDeparture, travelArrival } = infoService ?? {};
  const departure = markedStation(segments[0], 'departureStation', travelDeparture?.blocked);
  const arrival = markedStation(segments.at(-1), 'arrivalStation', travelArrival?.blocked);

  return {
    hasConnection,
    isDepartureDeleted: departure.isDisruptedStation,
    isArrivalDeleted: arrival.isDisruptedStation,
    isOnTime: !!infoService && !summary,
    delay:
      summary &&
      (summary.isCorrespondanceDelayed
        ? { isCorrespondanceDelayed: true }
        : { ...summary, ...summary.event }),
    disruption,
    firstTrain:
      hasConnection && !isOpen && !disruption && !summary
        ? segments.find(segment => !segment.isCancelled)
        : undefined,
  };
}
