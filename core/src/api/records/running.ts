import type { Day, Instant } from './basics';

export interface StopEvent {
  time: Instant;
  realTime: Instant;
  blocked: boolean;
  messageTitle?: string;
  event?: { delay: number; message: string }; // minutes late; absent when on time
}

export interface ServiceStop {
  station: { name: string; uicCode: string };
  departure: StopEvent;
  arrival: StopEvent;
  platform: string | null;
}

export interface ServiceInfo {
  serviceName: string;
  circulationDate: Day;
  stops: ServiceStop[];
}

export interface TrafficInfoService extends ServiceInfo {
  serviceTypeCode: 'ZENTA' | 'ZENTA_LC';
  showDeeplinkResult: boolean;
}
