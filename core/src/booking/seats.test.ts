import type { Segment } from '#core/api/records';
import {
  getPreviousSeatTypes,
  getSegmentsPassengersSeat,
  getSegmentsSeatRecap,
  getStatusSeparatedTranslationKey,
} from './seats';
import { cartOf } from './testing/carts';
import { anOption, aParty, aSeat, aSegment, aTravelBy } from './testing/records';

const solo = aSeat({ name: 'Solo', seatTypeCode: 'FR_SOLO', seatmapPrice: 7 });
const plug = aSeat({ passengerId: 'passenger_2', name: 'Plug', seatTypeCode: 'FR_PLUG' });

const outbound = cartOf(
  aTravelBy(
    {
      seatMapPassengers: [solo, aSeat(), { ...plug, isSeatProvisional: true }, solo],
      options: [anOption({ optionName: 'SEATMAP', price: 7, quantity: 2 }), anOption()],
    },
    {},
  ),
);

it.each([
  [undefined, ['Ada M Solo', 'Léo Plug', 'Ada M Solo']],
  [false, ['Ada M Solo', 'Ada M Solo']],
  [true, ['Léo Plug']],
])(
  'lists the chosen seats of the trains that have some (provisional: %s)',
  (provisionalsOnly, seats) => {
    const trains = getSegmentsPassengersSeat({
      passengers: aParty({}, { firstName: 'Léo', lastName: '' }),
      cartInfoSegments: outbound.segments,
      provisionalsOnly,
    });

    expect(trains).toMatchObject([
      { originSynonym: 'Paris', destinationSynonym: 'Lyon Centre', price: 14 },
    ]);
    expect(
      trains?.[0]?.passengersSeats.map(seat => `${seat.passengerShortName} ${seat.seatType}`),
    ).toEqual(seats);
  },
);

it('counts the seat types of each train', () => {
  expect(getSegmentsSeatRecap('outbound', { outbound }, [true])).toMatchObject([
    {
      segmentIndex: 0,
      isAvailable: true,
      seatTypes: [
        { seatTypeCode: 'FR_SOLO', count: 2, iconName: 'seatMapSeat48' },
        { seatTypeCode: 'FR_PLUG', count: 1, iconName: 'seatMapPluggedSeat48' },
      ],
    },
    { segmentIndex: 1, isAvailable: false, seatTypes: [] },
  ]);
  expect(getSegmentsSeatRecap('inbound', { outbound }, [true])).toEqual([]);
});

it('keeps a place for each passenger among the seat types of the train before', () => {
  const before = (index: number) => getPreviousSeatTypes('outbound', index, { outbound });

  expect(before(1)).toEqual(['FR_SOLO', null, 'FR_PLUG', 'FR_SOLO']);
  expect(before(0)).toEqual([]);
});

it.each<[Segment['statusSeparated'][], string | undefined]>([
  [['SAME_CAR', null], 'sameCar'],
  [['SAME_CAR', 'DIFFERENT_CAR'], 'differentCar'],
  [[null, null], undefined],
])('reports passengers who sit apart: %j', (statuses, key) => {
  const segments = statuses.map(statusSeparated => aSegment({ statusSeparated }));

  expect(getStatusSeparatedTranslationKey(segments)).toBe(key);
});
