import { type APITypes, Constants, type TrafficInfoTypes, Utils } from '@zenta/core';
import dayjs from 'dayjs';
import { reaches } from '#app/components/search/searchFormModel';

type TrafficInfoParams = TrafficInfoTypes.TrafficInfoParams;

export type TrafficInfoSearchType = TrafficInfoParams['type'];

export type TrafficDay = 'today' | 'tomorrow';

/** Read when the search is sent: the form may have stayed open over midnight. */
export const dateOf = (day: TrafficDay) =>
  day === 'today'
    ? Utils.trafficInfo.getTrafficInfoTodayFormatted()
    : Utils.trafficInfo.getTrafficInfoTomorrowFormatted();

export type TrafficValues = {
  origin?: APITypes.StationRecord;
  destination?: APITypes.StationRecord;
  station?: APITypes.StationRecord;
  serviceNumber?: string;
  day: TrafficDay;
  time: string;
};

const FIRST_HOUR = Constants.TRAFFIC_INFO_DEFAULT_TIME_FORMATTED;

export const emptySearchOn = (day: TrafficDay): TrafficValues => ({ day, time: FIRST_HOUR });

/** A new origin empties a destination that no train serves from there. */
export const withServedDestination = (values: TrafficValues): TrafficValues =>
  values.origin && !reaches(values.origin, values.destination)
    ? { ...values, destination: undefined }
    : values;

export const hasNoFieldFilled = ({ origin, destination, station, serviceNumber }: TrafficValues) =>
  !origin && !destination && !station && !serviceNumber;

const codeOf = (station?: APITypes.StationRecord) => station?.UICStationCode ?? '';

export function requestOf(type: TrafficInfoSearchType, values: TrafficValues): TrafficInfoParams {
  const { day, time, serviceNumber = '' } = values;
  const date = dateOf(day);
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
