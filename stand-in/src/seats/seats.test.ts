import { settings, type APITypes } from '@zenta/core';
import { first } from '../frame/lists';
import { adult, freeSeatsOf, seatQuery, segmentOf, train, traveller } from '../testing/traveller';
import type { Seat } from './carriages';

async function seated(
  device: ReturnType<typeof traveller>,
  number: number,
  family?: APITypes.Family,
) {
  const { outbound } = await device.search('parisEst', 'dijon', 2, { passengers: [adult, adult] });
  const held = await device.book(train(outbound, number), family);
  const query = seatQuery(segmentOf(held.booking));

  const map = async () => (await held.on<APITypes.SeatMapResponse>('POST /getSeatMap', query)).data;
  const choose = (...seats: (Seat | undefined)[]) =>
    held.on('POST /chooseSeats', {
      ...query,
      passengers: seats.map((seat, index) => ({ id: `passenger_${index + 1}`, seat })),
    });
  const own = segmentOf(held.booking).seatMapPassengers.map(({ seat }) => seat);
  return { ...held, map, choose, own };
}

it.each<[number, string[], string[]]>([
  [7933, ['1', '2', '3', 'bar', '5', '6', '7', '8'], ['down', 'up']],
  [7931, ['1', '2', '3', '4'], ['down']],
])(
  'draws train %i with its pictures, and about 60 percent of its seats taken',
  async (number, names, floorNames) => {
    const device = traveller();
    const map = await (await seated(device, number)).map();
    const floors = map.carriages.flatMap(carriage => carriage.floors);
    const seats = floors.flatMap(floor => floor.seats);

    expect(map.carriages.map(({ carriageName }) => carriageName)).toEqual(names);
    expect(floors.map(({ floorName }) => floorName)).toEqual(names.flatMap(() => floorNames));
    expect(freeSeatsOf(map).length / seats.length).toBeCloseTo(0.4, 1);

    const pictures = new Set([
      ...floors.map(each => each.template),
      ...seats.map(each => each.seatType.icon),
    ]);
    for (const address of pictures)
      expect((await device.fetch(address)).headers.get('Content-Type')).toBe('image/png');
  },
);

it.each<[APITypes.Family, string, number, string]>([
  ['NEXT', 'FR_STANDARD', 3, 'ADD_SEATDUO_GLOB'],
  ['NEXT', 'FR_PLUG', 5, 'ADD_SEATDUOPP_GLOB'],
  ['NEXT', 'FR_SOLO', 7, 'ADD_SEATSOLO_GLOB'],
  ['PLUS', 'FR_SOLO', 0, 'ADD_SEATPLUS_GLOB'],
])('sells in %s a seat %s for %i euros', async (family, seatTypeCode, price, productCode) => {
  const { booking, map, choose } = await seated(traveller(), 7933, family);
  const shown = await map();
  const { data } = await choose(...freeSeatsOf(shown, seatTypeCode).slice(0, 2));

  expect(first(shown.seatPassengers).legends).toContainEqual(
    expect.objectContaining({ seatTypeCode, price }),
  );
  expect(data.price).toBe(booking.price + 2 * price);
  expect(segmentOf(data)).toMatchObject({
    options: [{ optionName: 'Seatmap', productCode, quantity: 2, price }],
    seatMapPassengers: Array(2).fill({
      seatTypeCode,
      productCode,
      seatmapPrice: price,
      isSeatProvisional: false,
    }),
  });
});

it('gives a seat to one passenger only', async () => {
  const device = traveller();
  const [one, other] = [await seated(device, 7933), await seated(device, 7933)];
  const [seat, next] = freeSeatsOf(await one.map());
  await other.choose(seat);
  const before = await one.map();

  for (const seats of [[next, seat], [next, next], [next, other.own[1]], [one.own[1]]])
    expect((await one.choose(...seats)).status).toBe(409);
  expect(await one.map()).toEqual(before);
  expect((await one.choose(one.own[1], one.own[0])).status).toBe(200);
});

it('takes the lowest free seat of 7903 at each refresh', async () => {
  const { map, choose } = await seated(traveller(), 7903);
  const free = freeSeatsOf(await map());

  expect(freeSeatsOf(await map())).toEqual(free.slice(1));
  expect(freeSeatsOf(await map())).toEqual(free.slice(2));
  expect((await choose(first(free))).status).toBe(409);
});

it.each([
  [7935, false, true],
  [7937, true, false],
])('reports the shortage on %i', async (number, hasEnoughSeats, hasFreeSeats) => {
  const map = await (await seated(traveller(), number)).map();
  expect([map.hasEnoughSeats, freeSeatsOf(map).length > 0]).toEqual([hasEnoughSeats, hasFreeSeats]);
});

it('offers the map on the first train of 7927, and none for its bench', async () => {
  const device = traveller();
  const { booking, on } = await seated(device, 7927);
  const { segments } = booking.outbound;
  const { data } = await device.send<APITypes.ProductSearchResponse>('POST /Sale/productsearch', {
    direction: 'outbound',
    passengers: booking.passengers,
    segments: segments.map(each => ({ ...seatQuery(each), productFamily: each.productFamilyId })),
  });
  const maps = await Promise.all(segments.map(each => on('POST /getSeatMap', seatQuery(each))));

  expect(data.seatmapsAvailable).toEqual({ '7927-2026-05-06': true, '7951-2026-05-06': false });
  expect(maps.map(({ status }) => status)).toEqual([200, 409]);
});

it('lets the fallback token change a seat after the sale, and nothing else', async () => {
  const { open, about } = traveller();
  const { booking, pay, read } = await open('ONEWAY');
  const on = about('AfterSale/ONEWAY', settings.SEAT_MAP_FALLBACK_TOKEN);
  const query = seatQuery(segmentOf(booking));
  const seat = first(
    freeSeatsOf((await on<APITypes.SeatMapResponse>('POST /getSeatMap', query)).data, 'FR_PLUG'),
  );

  const { data } = await on('POST /chooseSeats', {
    ...query,
    passengers: [{ id: 'passenger_1', seat }],
  });
  expect(data).toMatchObject({ totalPriceToBePaid: 5, outbound: { seatmapPriceDifference: 5 } });
  expect(segmentOf(data).seatMapPassengers).toMatchObject([{ seat, isSeatProvisional: true }]);
  expect((await on('GET /getTickets')).status).toBe(401);

  await pay();
  expect(segmentOf(await read()).seatMapPassengers).toMatchObject([
    { seat, isSeatProvisional: false },
  ]);
});
