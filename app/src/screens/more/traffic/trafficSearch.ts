import { type APITypes, Constants, type TrafficInfoTypes } from '@zenta/core';
import dayjs from 'dayjs';

type TrafficInfoParams = TrafficInfoTypes.TrafficInfoParams;

export type TrafficInfoSearchType = TrafficInfoParams['type'];

export type TrafficValues = {
  origin?: APITypes.StationRecord;
  destination?: APITypes.StationRecord;
  station?: APITypes.StationRecord;
  serviceNumber?: string;
  date: string;
  time: string;
};

const FIRST_HOUR = Constants.TRAFFIC_INFO_DEFAULT_TIME_FORMATTED;

export const emptySearchOn = (date: string): TrafficValues => ({ date, time: FIRST_HOUR });

export const hasNoFieldFilled = ({ origin, destination, station, serviceNumber }: TrafficValues) =>
  !origin && !destination && !station && !serviceNumber;

const codeOf = (station?: APITypes.StationRecord) => station?.UICStationCode ?? '';

export function requestOf(type: TrafficInfoSearchType, values: TrafficValues): TrafficInfoParams {
  const { date, time, serviceNumber = '' } = values;
  if (type === 'serviceNumber') return { type, date, serviceNumber };
  if (type === 'station') return { type, date, time, station: codeOf(values.station) };
  return {
    type,
    date,
    time,
    origin: codeOf(values.origin),
    destination: codeOf(values.destination),
  };
}

/** The same search, from the start of the next day. */
export function onNextDay(request: TrafficInfoParams): TrafficInfoParams {
  const date = dayjs(request.date).add(1, 'day').format(Constants.TRAFFIC_INFO_DATE_DISPLAY_FORMAT);
  return request.type === 'serviceNumber'
    ? { ...request, date }
    : { ...request, date, time: FIRST_HOUR };
}
