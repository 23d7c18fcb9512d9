import { type APITypes, Utils } from '@zenta/core';
import { formatAccessibleTime } from '#app/design-system/accessibility/spoken';
import { useIntl } from '#app/intl';

type Instant = APITypes.Instant;
type Station = { name?: string; isDisruptedStation?: boolean };
type StopEvent = { time?: Instant; realTime?: Instant; blocked?: boolean };

type Travel = {
  departureStation?: Station & { departureTimestamp?: Instant };
  arrivalStation?: Station & { arrivalTimestamp?: Instant };
  departureEvent?: StopEvent;
  arrivalEvent?: StopEvent;
};

/** The time expected now and, where it has changed, that of the timetable. Both in Paris. */
export function useTravelTime(planned?: Instant, expected?: Instant) {
  const pattern = useIntl().t('common.moment.timeFormat');
  const written = (instant?: Instant) =>
    instant ? Utils.clock.inParis(instant).format(pattern) : '';
  const hasChanged = !!planned && !!expected && planned !== expected;

  return {
    time: written(expected ?? planned),
    originalTime: hasChanged ? written(planned) : undefined,
  };
}

export type TravelTimes = ReturnType<typeof useTravelTimes>;

export function useTravelTimes(travel: Travel) {
  const { departureStation, arrivalStation, departureEvent, arrivalEvent } = travel;
  const { t } = useIntl();

  const leavesAt = departureEvent?.realTime || departureStation?.departureTimestamp;
  const arrivesAt = arrivalEvent?.realTime || arrivalStation?.arrivalTimestamp;
  const departure = useTravelTime(departureEvent?.time, leavesAt);
  const arrival = useTravelTime(arrivalEvent?.time, arrivesAt);

  const spoken = (
    key: 'departureAt' | 'arrivalAt',
    instant?: Instant,
    station?: Station,
    event?: StopEvent,
  ) => {
    const name = station?.name ?? '';
    if (station?.isDisruptedStation || event?.blocked)
      return `${t('journeySearch.nextDepartureTripCard.serviceInfo.blocked')} - ${name}`;

    const time = instant ? formatAccessibleTime(Utils.clock.inParis(instant)) : '';
    const text = t(`common.accessibility.${key}`, { time });
    // The English texts have no placeholder for the time.
    return `${text.includes(time) ? text : `${text} ${time}`} - ${name}`;
  };

  return {
    departureTime: departure.time,
    originalDepartureTime: departure.originalTime,
    departureAccessibilityLabel: spoken('departureAt', leavesAt, departureStation, departureEvent),
    arrivalTime: arrival.time,
    originalArrivalTime: arrival.originalTime,
    arrivalAccessibilityLabel: spoken('arrivalAt', arrivesAt, arrivalStation, arrivalEvent),
    travelInfo:
      leavesAt && arrivesAt
        ? spanOf(leavesAt, arrivesAt).format(t('common.moment.durationFormat'))
        : '',
  };
}

/** The time between two instants, as a time of day. */
const spanOf = (start: Instant, end: Instant) =>
  Utils.clock
    .inParis(start)
    .startOf('day')
    .add(Date.parse(end) - Date.parse(start), 'millisecond');
