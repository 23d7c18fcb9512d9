import { normalizeSeatMap, type SeatMapResponse } from '../data/normalizeSeatMap';
import { offerHeldSeats } from '../data/offerHeldSeats';
import { passengersWithSeatOf } from '../data/parameters';
import { findSeat } from '../data/seatMapData';
import { responseWith, parameters } from '../testing/train';
import { createActions } from './actions';
import { applySeatsFilter, type Platform } from './filter';
import { lostSeatsOf } from './lostSeats';
import { totalPriceOf } from './prices';
import { getInitialSelection, seatMapReducer, type SeatMapSelection } from './selection';

const passengers = passengersWithSeatOf(parameters);

function open(response = responseWith(), allocateInitialSeats = false) {
  const data = normalizeSeatMap(response);
  const selection = getInitialSelection(passengers, data, allocateInitialSeats);
  const map = {
    data,
    selection,
    actions: createActions(
      action => void (map.selection = seatMapReducer(map.selection, action)),
      selection,
    ),
    choose: (seatNumber: string): void =>
      map.actions.allocateSeat(
        findSeat(data, { seatNumber, carriageNumber: Number(seatNumber[0]) })!,
      ),
  };
  return map;
}

it.each<[string, SeatMapResponse, boolean, Partial<SeatMapSelection>]>([
  [
    'the first carriage with a free seat',
    responseWith('11', '12', '13'),
    false,
    { carriage: 2, floor: 'down' },
  ],
  [
    'the upper floor when the lower is full',
    responseWith('11', '12'),
    false,
    { carriage: 1, floor: 'up' },
  ],
  [
    'the carriage that the back end proposes',
    { ...responseWith(), firstAvailableCarriageNumber: 2 },
    false,
    { carriage: 2 },
  ],
  [
    'the seat that the first passenger holds',
    responseWith('22'),
    true,
    { carriage: 2, floor: 'up' },
  ],
])('opens on %s', (_, response, allocateInitialSeats, view) => {
  expect(open(response, allocateInitialSeats).selection).toMatchObject(view);
});

it('moves on to the next passenger, stays on the last, and gives no seat twice', () => {
  const map = open();
  map.choose('11');
  expect(map.selection.passenger).toBe('ben');

  map.choose('11');
  expect(map.selection.passenger).toBe('ben');
  expect(map.selection.seats).toEqual({ ben: expect.objectContaining({ seatNumber: '11' }) });
});

it.each<[string, string[], Platform, Partial<SeatMapSelection>]>([
  [
    'stays where a match is in view',
    ['FR_STANDARD'],
    'mobile',
    { carriage: 1, floor: 'down', carriagesFilteredSeatsCount: { 1: 2, 2: 1 } },
  ],
  ['moves to the other floor', ['FR_SOLO'], 'mobile', { carriage: 1, floor: 'up' }],
  ['stays on a desktop, which shows both floors', ['FR_SOLO'], 'desktop', { floor: 'down' }],
  ['moves to another carriage', ['FR_PLUG'], 'mobile', { carriage: 2, floor: 'up' }],
  [
    'says when nothing matches',
    ['ES_XL'],
    'mobile',
    { carriage: 1, noFilteredSeatsAvailable: true },
  ],
  [
    'is cleared by a second press',
    ['ES_XL', 'ES_XL'],
    'mobile',
    { seatsFilter: null, noFilteredSeatsAvailable: false },
  ],
])('the filter %s', (_, codes, platform, expected) => {
  const map = open();
  for (const code of codes) applySeatsFilter(map, code, platform);
  expect(map.selection).toMatchObject(expected);
});

it('keeps the filter until a seat of another type is chosen', () => {
  const map = open();
  applySeatsFilter(map, 'FR_STANDARD', 'mobile');
  map.choose('11');
  expect(map.selection.seatsFilter).toBe('FR_STANDARD');
  map.choose('13');
  expect(map.selection.seatsFilter).toBeNull();
});

it("counts a taken seat as lost, but never a passenger's own", () => {
  const map = open(responseWith('22'), true);
  map.actions.selectPassenger('ben');
  map.choose('11');

  expect(
    lostSeatsOf(
      map.selection.seats,
      offerHeldSeats(normalizeSeatMap(responseWith('22', '11')), passengers),
    ),
  ).toEqual([{ passengerId: 'ben', carriageNumber: 1, seatNumber: '11' }]);
});

it('refuses a two-floor train without upper floors, and ignores them on a one-floor train', () => {
  const response = responseWith('11', '12', '21');
  expect(normalizeSeatMap(response).trainIsFull).toBe(false);
  expect(normalizeSeatMap(response, true).trainIsFull).toBe(true);

  response.carriages[0]!.floors.pop();
  expect(() => normalizeSeatMap(response)).toThrow(
    'up floor data is missing from carriage number 2',
  );
});

it('reads numbers that come as texts, and counts no price that is missing', () => {
  const { carriages, ...response } = responseWith();
  const sent = JSON.parse(
    JSON.stringify({
      ...response,
      carriages: carriages.map(each => ({ ...each, carriageNumber: `${each.carriageNumber}` })),
      seatPassengers: [
        { passengerId: 'ada', legends: [{ seatTypeCode: 'FR_STANDARD', price: '3' }] },
        { passengerId: 'ben', legends: [{ seatTypeCode: 'FR_SOLO' }] },
      ],
    }),
  );
  const map = open(sent);
  map.choose('11');
  map.choose('13');

  expect(map.selection.seats).toMatchObject({ ada: { carriageNumber: 1 } });
  expect(totalPriceOf(map.selection.seats, map.data)).toBe(3);
});

it('draws a carriage that comes without its name and the size of its plan', () => {
  const { carriages, ...response } = responseWith();
  const bare = carriages.map(({ floors, ...carriage }) => ({
    ...carriage,
    carriageName: null,
    floors: floors.map(floor => ({ ...floor, floorplanDimensions: null })),
  }));
  expect(normalizeSeatMap({ ...response, carriages: bare }).carriages[1]).toMatchObject({
    carriageName: '1',
    floors: { down: { floorplanDimensions: { width: 40, height: 90 } } },
  });
});
