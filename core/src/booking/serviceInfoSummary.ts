import type { Segment, ServiceInfo, ServiceStop, StopEvent } from '#core/api/records';
import { now } from '#core/utils/time/clock';
import { isKnown } from './trafficInfo';
import { isCancelled } from './trains';

type Ends<Value> = { departure?: Value; arrival?: Value };

/** A delay and where it is, a disturbed connection, or a stop that is left out. */
export type DelayEventSummary = Partial<StopEvent> & {
  when?: 'departure' | 'arrival';
  isCorrespondanceDelayed?: true;
};

export interface ServiceInfoSummary {
  /** Only for a journey of one train. */
  travelPlatform?: string | null;
  travelDeparture?: StopEvent;
  travelArrival?: StopEvent;
  delayEventSummary?: DelayEventSummary;
  segmentsDelayEvents: Ends<StopEvent>[];
  segmentsPlatforms: Ends<string | null>[];
  segmentsStops: ServiceStop[][];
}

const ifKnown = (call?: StopEvent) => (isKnown(call) ? call : undefined);

/** The one disturbance to show: the next that the traveller will meet, unless a stop is left out. */
function mainDisturbance(trains: Ends<StopEvent>[]): DelayEventSummary | undefined {
  const calls = trains.flatMap(({ departure, arrival }) => [departure, arrival]);
  const blocked = calls.find(call => call?.blocked);
  if (blocked) return { ...blocked };

  const [departure, arrival, ...connection] = calls.slice(0, 4);
  const atDeparture = departure?.event && ({ ...departure, when: 'departure' } as const);
  const atArrival = arrival?.event && ({ ...arrival, when: 'arrival' } as const);
  const atConnection = connection.some(call => call?.event)
    ? ({ isCorrespondanceDelayed: true } as const)
    : undefined;

  const hasLeft = Date.parse(departure?.realTime ?? '') < now().getTime();
  return hasLeft
    ? atConnection || atArrival || atDeparture || undefined
    : atDeparture || atArrival || atConnection;
}

type Train = Pick<Segment, 'serviceName' | 'serviceDate' | 'state'>;

/** Nothing, if none of the trains that are still booked has live data. */
export function getServiceInfoSummary(
  segments: readonly Train[] = [],
  running: readonly ServiceInfo[] = [],
): ServiceInfoSummary | undefined {
  const trains = segments.map(segment =>
    isCancelled(segment)
      ? undefined
      : running.find(
          ({ serviceName, circulationDate }) =>
            serviceName === segment.serviceName && circulationDate === segment.serviceDate,
        ),
  );
  if (!trains.some(Boolean)) return undefined;

  const segmentsStops = trains.map(train => train?.stops ?? []);
  const segmentsDelayEvents = segmentsStops.map(stops => ({
    departure: ifKnown(stops[0]?.departure),
    arrival: ifKnown(stops.at(-1)?.arrival),
  }));
  const segmentsPlatforms = segmentsStops.map(stops => ({
    departure: stops[0]?.platform,
    arrival: stops.at(-1)?.platform,
  }));

  return {
    travelPlatform: trains.length === 1 ? segmentsPlatforms[0]?.departure : undefined,
    travelDeparture: segmentsDelayEvents[0]?.departure,
    travelArrival: segmentsDelayEvents.at(-1)?.arrival,
    delayEventSummary: mainDisturbance(
      segmentsDelayEvents.filter((_, index) => !isCancelled(segments[index])),
    ),
    segmentsDelayEvents,
    segmentsPlatforms,
    segmentsStops,
  };
}
