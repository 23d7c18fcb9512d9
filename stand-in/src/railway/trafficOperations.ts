/*
 * Answers questions about traffic: one train by its number, the trains between two places, those
 * that leave a station, and the stations a train serves. Trains come from the timetable, how they
 * run comes from their traits, and a shared builder joins both into a record that also says
 * whether the train can be booked. Apart from the journeys of the show case, which may have
 * several trains, a record stands for one direct ride.
 */
import type { APITypes } from '@zenta/core';
import { minutesOf, timeOn } from '../frame/calendar';
import { day, matching, oneOf, text } from '../frame/input';
import { first, last } from '../frame/lists';
import type { Call, Operations } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { pairFields, stationCode } from './input';
import { routesBetween, serves } from './network';
import { SERVICE_TYPES } from './rideRecords';
import { serviceInfo } from './running';
import { stationRecords } from './stationRecords';
import { findTrain, showCase, trainsOfDay, type Train } from './timetable';
import { traitsOf } from './traits';

const clock = matching(/^([01]\d|2[0-3]):[0-5]\d:[0-5]\d$/, 'a time, HH:mm:ss');

function trafficRecord(
  call: Call,
  train: Train,
  from = first(train.stops).code,
  to = last(train.stops).code,
): APITypes.TrafficInfoService {
  // The train's line must be among those that begin a route between the two stops. Lille to
  // Strasbourg has no route, so a train is not sold for that stretch even if it runs there.
  const isSold = routesBetween(from, to).some(route =>
    train.number.startsWith(String(route[0].line.number)),
  );
  const { isHiddenFromTraffic, running } = traitsOf(call, train);
  return {
    ...serviceInfo(call, train, from, to),
    serviceTypeCode: SERVICE_TYPES[train.speed].code,
    showDeeplinkResult: isSold && !isHiddenFromTraffic && running !== 'doesNotRun',
  };
}

/** A journey of the show-case line is known by its first number, and shown with all its trains. */
function byNumber(call: Call, date: APITypes.Day) {
  const { serviceNumber } = call.body({ serviceNumber: text });
  const train = findTrain(call, serviceNumber, date);
  // An unknown number is answered with an empty list, not with a refusal.
  if (!train) return [];

  // Only the first train of a journey brings the others along: 7927 also shows 7951, but 7951 is
  // shown alone.
  const trains = showCase(date).find(journey => first(journey).id === train.id) ?? [train];
  return trains.map(each => trafficRecord(call, each));
}

function leaving(call: Call, date: APITypes.Day, origin: string, destination?: string) {
  const earliest = timeOn(date, minutesOf(call.body({ time: clock }).time));

  return trainsOfDay(call, date)
    .flatMap(train => {
      // The place may be an agglomeration, so the record is later built with the code of the stop
      // that was found.
      const start = train.stops.find(({ code }) => serves(code, origin));
      const end = destination
        ? train.stops.find(({ code }) => serves(code, destination))
        : last(train.stops);
      // Comparing the times drops trains that go the other way, and also those that end at the
      // station asked for, where start and end are the same stop.
      return start && end && start.time >= earliest && start.time < end.time
        ? { train, start, end }
        : [];
    })
    .sort((one, other) => one.start.time - other.start.time)
    .map(({ train, start, end }) => trafficRecord(call, train, start.code, end.code));
}

export const trafficOperations = {
  getServicesInfo: {
    route: 'POST /Data/getServicesInfo',
    bearer: 'P',
    handle(call) {
      // The body is read in steps, so the fields that belong to one type are not demanded of the
      // others.
      const { type, date } = call.body({
        type: oneOf('itinerary', 'serviceNumber', 'station'),
        date: day,
      });
      if (type === 'serviceNumber') return byNumber(call, date);
      if (type === 'station')
        return leaving(call, date, call.body({ station: stationCode }).station);

      const { origin, destination } = call.body(pairFields);
      return leaving(call, date, origin, destination);
    },
  },

  getStationsByTrainDate: {
    route: 'GET /Data/getStationsByTrainDate',
    bearer: 'P',
    handle(call) {
      const query = call.query({ service_name: text, travel_date: day });
      const train =
        findTrain(call, query.service_name, query.travel_date) ?? refuse(404, 'No such train');
      const { skippedStop } = traitsOf(call, train);
      const records = stationRecords(call.language);

      // Going through the stops first keeps the order of travel, where the records are in the
      // order of display.
      return train.stops
        .filter(({ code }) => code !== skippedStop)
        .flatMap(({ code }) => records.filter(({ UICStationCode }) => UICStationCode === code));
    },
  },
} satisfies Operations;
