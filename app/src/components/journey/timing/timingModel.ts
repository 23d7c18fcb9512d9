import type { APITypes, BookingTypes } from '@zenta/core';
import dayjs from 'dayjs';
import { isClassicSpeed, type Train } from '../speed';

export type Ends<Value> = { departure?: Value; arrival?: Value };

export type TimingStation = Partial<APITypes.BookedStation> & {
  /** The train does not stop there. */
  isDisruptedStation?: boolean;
};

/** A train of a booking or of a search result. */
export type TimingSegment = Train &
  Pick<APITypes.Segment, 'cancelOverrides' | 'serviceCrossedOut' | 'stationsCrossedOut'> & {
    departureStation: TimingStation;
    arrivalStation: TimingStation;
    serviceName?: string;
    state?: APITypes.Segment['state'];
  };

/** First, middle or last of several trains. A direct train has no rank. */
export type Rank = 1 | 0 | -1;

export const LAST = -1;

export const hasConnectionAfter = (rank?: Rank) => rank !== undefined && rank !== LAST;

export type Timetable = Partial<
  Pick<
    BookingTypes.ServiceInfoSummary,
    'segmentsDelayEvents' | 'segmentsPlatforms' | 'segmentsStops'
  >
> & {
  segments: readonly TimingSegment[];
  /** The name of a station that is not served. */
  disruptedStation?: string;
  showServiceName?: boolean;
};

type End = 'departureStation' | 'arrivalStation';

/** Marked if the train does not stop there, or does not run at all. */
export function markedStation(segment: TimingSegment | undefined, end: End, isBlocked = false) {
  const station = segment?.[end];
  return {
    ...station,
    isDisruptedStation:
      isBlocked ||
      !!segment?.serviceCrossedOut ||
      segment?.state === 'Cancelled' ||
      !!segment?.stationsCrossedOut?.some(code => code === station?.UICStationCode),
  };
}

const SHORTEST_SAFE_CONNECTION_MS = 10 * 60_000;

/** What the card of each train shows. */
export function timingCards(timetable: Timetable, durationFormat: string) {
  const { segments, disruptedStation, showServiceName } = timetable;

  return segments.map((segment, index) => {
    const marked = (end: End) =>
      markedStation(segment, end, !!disruptedStation && segment[end].name === disruptedStation);

    return {
      rank: rankOf(index, segments.length),
      departureStation: marked('departureStation'),
      arrivalStation: marked('arrivalStation'),
      isZentaSlow: isClassicSpeed(segment),
      serviceName: showServiceName ? segment.serviceName : undefined,
      isCancelled: segment.state === 'Cancelled',
      cancelOverrides: segment.cancelOverrides,
      delayEvent: timetable.segmentsDelayEvents?.[index],
      platforms: timetable.segmentsPlatforms?.[index],
      stopList: timetable.segmentsStops?.[index],
      ...connectionAfter(index, timetable, durationFormat),
    };
  });
}

function rankOf(index: number, count: number): Rank | undefined {
  if (count === 1) return undefined;
  if (index === count - 1) return LAST;
  return index === 0 ? 1 : 0;
}

function connectionAfter(index: number, timetable: Timetable, durationFormat: string) {
  const { segments, segmentsDelayEvents: events } = timetable;
  const from = segments[index]?.arrivalStation;
  const to = segments[index + 1]?.departureStation;
  if (!from || !to) return undefined;

  const waitBy = (clock: 'time' | 'realTime') =>
    Date.parse(events?.[index + 1]?.departure?.[clock] || to.departureTimestamp || '') -
    Date.parse(events?.[index]?.arrival?.[clock] || from.arrivalTimestamp || '');
  // A connection missed by five minutes would otherwise read "23h55".
  const written = (ms: number) => dayjs.utc(Math.max(ms, 0)).format(durationFormat);

  return {
    connectionDuration: written(waitBy('realTime')),
    originalConnectionDuration: events && written(waitBy('time')),
    durationUnderThreshold: waitBy('realTime') < SHORTEST_SAFE_CONNECTION_MS,
    isConnectionSameStation: from.UICStationCode === to.UICStationCode,
  };
}
