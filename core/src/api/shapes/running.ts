import type { ServiceInfo, ServiceStop, StopEvent, TrafficInfoService } from '#core/api/records';
import { count, listOf, listResponse, optionalRecord, plainRecord, record, text } from './shape';

const event = plainRecord<StopEvent>({
  time: text,
  realTime: text,
  event: optionalRecord(record({ delay: count, message: text })),
});

const stops = listOf(
  record<ServiceStop>({
    station: plainRecord({ name: text, uicCode: text }),
    departure: event,
    arrival: event,
  }),
);

const fields = { serviceName: text, circulationDate: text, stops };

export const runningTrains = listResponse(record<ServiceInfo>(fields));
export const trafficInfo = listResponse(
  record<TrafficInfoService>({ ...fields, serviceTypeCode: text }),
);
