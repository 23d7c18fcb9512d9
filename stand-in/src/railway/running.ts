/*
 * Works out how a train runs, stop by stop, from the traits of its number and of its day. The
 * running trait picks an entry in a table of troubles, the entry applies at certain positions
 * along the train, and each stop then gets its planned time, real time, message and platform. A
 * skipped stop is matched by its code instead of its position.
 */
import type { APITypes } from '@zenta/core';
import { MINUTE_MS, parisInstant } from '../frame/calendar';
import type { Call, Words } from '../frame/operation';
import { chance } from './chance';
import { stationOf } from './network';
import type { Train } from './timetable';
import { traitsOf, type Running } from './traits';

type Position = 'first' | 'between' | 'last';

interface Trouble {
  /**
   * Positions count along the whole train, not along the part that is asked for.
   */
  at: Position[];
  minutes?: number;
  /** When set, the train does not stop there. */
  title?: Words;
  reason: Words;
}

const TROUBLES: Record<Running | 'skippedStop', Trouble> = {
  lateAtDeparture: {
    at: ['first', 'between', 'last'],
    minutes: 12,
    reason: ['Mise à quai tardive', 'Late arrival at the platform'],
  },
  lateAtArrival: {
    at: ['last'],
    minutes: 25,
    reason: ['Travaux sur la voie', 'Works on the line'],
  },
  lateInBetween: { at: ['between'], minutes: 8, reason: ['Trafic dense', 'Heavy traffic'] },
  doesNotRun: {
    at: ['first', 'between', 'last'],
    title: ['Train supprimé', 'Train cancelled'],
    reason: ['Panne du matériel', 'The train has broken down'],
  },
  endsEarly: {
    at: ['last'],
    title: ['Terminus modifié', 'The train ends early'],
    reason: ['Obstacle sur la voie', 'Obstacle on the line'],
  },
  skippedStop: {
    at: [],
    title: ['Arrêt supprimé', 'Stop cancelled'],
    reason: ['Travaux en gare', 'Works in the station'],
  },
};

/**
 * Without a trouble the real time equals the planned one. A trouble with a title but no minutes
 * blocks the stop and leaves the delay at 0.
 */
function stopEvent({ t }: Call, time: number, trouble?: Trouble): APITypes.StopEvent {
  const delay = trouble?.minutes ?? 0;
  return {
    time: parisInstant(time),
    realTime: parisInstant(time + delay * MINUTE_MS),
    blocked: trouble?.title !== undefined,
    messageTitle: trouble?.title && t(...trouble.title),
    event: trouble && { delay, message: t(...trouble.reason) },
  };
}

function troubleAt(call: Call, train: Train, index: number) {
  const { running, skippedStop } = traitsOf(call, train);
  // This comes before the running trait, so a skipped stop stays blocked even on a train that is
  // merely late.
  if (train.stops[index]?.code === skippedStop) return TROUBLES.skippedStop;

  const position = index === 0 ? 'first' : index === train.stops.length - 1 ? 'last' : 'between';
  return running && TROUBLES[running].at.includes(position) ? TROUBLES[running] : undefined;
}

/** How a train runs between two of its stops, or from end to end. */
export function serviceInfo(call: Call, train: Train, from?: string, to?: string) {
  // The stops are worked out before the cut below, so positions hold for the full train: 7907 has
  // delays of 0, 8 and 0, and from its middle stop on it shows 8 and 0.
  const stops = train.stops.map(({ code, time }, index): APITypes.ServiceStop => {
    const event = stopEvent(call, time, troubleAt(call, train, index));
    // The draw is keyed by the train's id, which includes the day, and by the stop; a draw of 0.5
    // gives platform 7.
    const platform = 1 + Math.floor(12 * chance(call.settings.seed, `${train.id} ${code}`));
    return {
      station: { name: stationOf(code).name, uicCode: code },
      departure: event,
      arrival: event,
      platform: event.blocked ? null : String(platform),
    };
  });
  // Both ends must be codes of the train's own stops, as any other code gives -1 and shifts the
  // cut.
  const indexOf = (code: string) => train.stops.findIndex(stop => stop.code === code);

  return {
    serviceName: train.number,
    circulationDate: train.day,
    stops: stops.slice(from ? indexOf(from) : 0, to ? indexOf(to) + 1 : undefined),
  };
}
