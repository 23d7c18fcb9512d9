import { aSegment, aStation, aStop, aTravelBy, lyon, paris } from '#core/booking/testing/records';
import { farEndOf, getSelectedStations, newArrivals, newDepartures } from './stationChange';

const station = (UICStationCode: string, ...connectedStations: string[]) =>
  aStation({ UICStationCode, connectedStations });
const codesOf = (stations: { UICStationCode: string }[]) =>
  stations.map(each => each.UICStationCode);

const served = [station('A', 'B', 'C'), station('B', 'C'), station('C')];
const network = [station('A', 'Z'), station('B'), station('C', 'Z'), station('Z', 'B')];

it('offers the stops of one train by their own connections', () => {
  const choice = { served, network, target: farEndOf(aTravelBy({}), 0) };

  expect(codesOf(newDepartures(choice))).toEqual(['A', 'B']);
  expect(codesOf(newArrivals(choice, served[1]))).toEqual(['C']);
  expect(newArrivals(choice)).toEqual([]);
});

it('keeps the other end of a connecting journey reachable', () => {
  const travel = aTravelBy({ departureStation: aStop({ UICStationCode: 'Z' }) }, {});
  const choice = { served, network, target: farEndOf(travel, 1) };

  expect(codesOf(newDepartures(choice))).toEqual(['A', 'C']);
  expect(codesOf(newArrivals(choice, served[0]))).toEqual(['B']);
  expect(newArrivals(choice)).toEqual([]);
});

it.each([
  ['both ends', [paris, lyon], false, false, lyon.name],
  ['the arrival only', [lyon], true, false, paris.name],
  ['neither end', [], true, true, paris.name],
])('names what must change on a train that serves %s', (_, stops, departure, arrival, name) => {
  expect(getSelectedStations(aSegment(), stops)).toMatchObject({
    canUpdateDepartureStation: departure,
    canUpdateArrivalStation: arrival,
    disruptedStation: name,
  });
});
