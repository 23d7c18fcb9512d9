import type { ServiceInfo, ServiceStop, StopEvent, TrafficInfoService } from '#core/api/records';
import { isKnown } from '#core/booking/trafficInfo';
import {
  count,
  listOf,
  listResponse,
  optionalRecord,
  plainRecord,
  record,
  type Shape,
  text,
} from './shape';

const sentEvent = plainRecord<StopEvent>({
  time: text,
  realTime: text,
  event: optionalRecord(record({ delay: count, message: text })),
});

/** Of two times, the one that is missing is that of the other. */
const event: Shape<StopEvent> = value => {
  const call = sentEvent(value);
  call.time ||= call.realTime;
  call.realTime ||= call.time;
  return call;
};

const stops = listOf(
  record<ServiceStop>({
    station: plainRecord({ name: text, uicCode: text }),
    departure: event,
    arrival: event,
  }),
);

const fields = { serviceName: text, circulationDate: text, stops };

export const runningTrains = listResponse(record<ServiceInfo>(fields));

const trains = listResponse(record<TrafficInfoService>({ ...fields, serviceTypeCode: text }));

/** Without its departure or its arrival, a train would look as if it were on time. */
export const trafficInfo: Shape<TrafficInfoService[] | undefined> = value =>
  trains(value)?.filter(
    ({ stops }) => isKnown(stops[0]?.departure) && isKnown(stops.at(-1)?.arrival),
  );
