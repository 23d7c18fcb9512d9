/*
 * Turns rides into the station part of a booked service, with names, access texts and timestamps
 * in Paris time. Both ends pass through one builder, which takes the station from the network and
 * words its texts through the call. A table beside it maps a train's speed to the service type
 * that clients are shown.
 */
import type { APITypes } from '@zenta/core';
import { parisInstant } from '../frame/calendar';
import type { Call } from '../frame/operation';
import { pageAddress } from '../pages/layout';
import { codes, stationOf } from './network';
import type { Speed } from './timetable';
import type { Ride } from './trips';

export const SERVICE_TYPES: Record<Speed, APITypes.ServiceType> = {
  high: { code: 'ZENTA', modality: 'HIGHSPEED_RAIL', name: 'ZENTA' },
  classic: { code: 'ZENTA_LC', modality: 'INTERCITY_RAIL', name: 'ZENTA Classique' },
};

function bookedStation(call: Call, code: string): APITypes.BookedStation {
  const { t } = call;
  const { name, city, parent } = stationOf(code);
  // A parent marks a member of an agglomeration; a station without one gets null for all three
  // access fields.
  const hasPlan = parent !== undefined;

  return {
    UICStationCode: code,
    name,
    city,
    acces: hasPlan ? t('Accès par le hall 2', 'Access through hall 2') : null,
    accesPlan: hasPlan ? t('Plan de la gare', 'Station map') : null,
    accesUrl: hasPlan ? pageAddress(call, `/site/stations/${code}`) : null,
    accesPlanTravaux: code === codes.lyonCentre,
  };
}

/** The two ends of a ride, or of all from one ride to a later one. */
export const endsOf = (
  call: Call,
  start: Ride,
  end = start,
): Pick<APITypes.Service, 'departureStation' | 'arrivalStation'> => ({
  departureStation: {
    ...bookedStation(call, start.from),
    departureTimestamp: parisInstant(start.departure),
  },
  arrivalStation: { ...bookedStation(call, end.to), arrivalTimestamp: parisInstant(end.arrival) },
});
