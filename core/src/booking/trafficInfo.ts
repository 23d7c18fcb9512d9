import dayjs from 'dayjs';
import type { Day, ServiceStop, StopEvent } from '#core/api/records';
import { TRAFFIC_INFO_DATE_DISPLAY_FORMAT } from '#core/constants/general';
import { now } from '#core/utils/time/clock';
import { inParis } from '#core/utils/time/paris';

export type TrafficInfoBadge =
  | { type: 'blocked'; title: string; message: string }
  | { type: 'delayed'; at: 'departure' | 'arrival'; delay: number; message: string }
  | { type: 'onTimeWithDisruption' | 'onTime' };

export const getTrafficInfoTodayFormatted = () =>
  inParis().format(TRAFFIC_INFO_DATE_DISPLAY_FORMAT);

export const getTrafficInfoTomorrowFormatted = () =>
  inParis().add(1, 'day').format(TRAFFIC_INFO_DATE_DISPLAY_FORMAT);

export const getTrafficInfoTimeFormat = (time: string) => time.replace('h', ':00');

type Stop = Pick<ServiceStop, 'station'>;
type Journey = { circulationDate: Day; departureStop: Stop; arrivalStop: Stop };

/** The link that searches this train's journey, for one adult. */
export const generateJourneySearchDeeplink = (journey: Journey) =>
  [
    'orientation/deep-link/?target=routes',
    `origin=${encodeURIComponent(journey.departureStop.station.uicCode)}`,
    `destination=${encodeURIComponent(journey.arrivalStop.station.uicCode)}`,
    `outboundDate=${encodeURIComponent(journey.circulationDate)}`,
    'passengers[0][type]=A',
  ].join('&');

/** Whether the back end has sent it: a stop's missing departure or arrival is an empty record here. */
export const isKnown = (call?: StopEvent) => !!call && (!!call.time || call.blocked);

const isDisrupted = (call?: StopEvent) => call?.blocked || !!call?.event?.delay;

export function getTrafficInfoItemDisplayedBadge(
  departure: StopEvent,
  arrival: StopEvent,
  stopsBetween: ServiceStop[],
): TrafficInfoBadge {
  if (departure.blocked || arrival.blocked) {
    return {
      type: 'blocked',
      title: departure.messageTitle || arrival.messageTitle || '',
      message: departure.event?.message || arrival.event?.message || '',
    };
  }

  // Once the train has left, the delay at its arrival is the one that matters.
  const isDepartureAhead = dayjs(now()).isBefore(departure.realTime);
  const at = departure.event && (isDepartureAhead || !arrival.event) ? 'departure' : 'arrival';
  const { event } = { departure, arrival }[at];
  if (event) return { type: 'delayed', at, delay: event.delay, message: event.message };

  return stopsBetween.some(stop => isDisrupted(stop.arrival) || isDisrupted(stop.departure))
    ? { type: 'onTimeWithDisruption' }
    : { type: 'onTime' };
}
