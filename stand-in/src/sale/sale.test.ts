import type { APITypes } from '@zenta/core';
import { first, last } from '../frame/lists';
import { CUSTOMER, deviceOf } from '../testing/connect';
import {
  adult,
  BUYER,
  child,
  chosen,
  contactsFor,
  freeSeatsOf,
  inDays,
  seatQuery,
  segmentOf,
  train,
  traveller,
  type Place,
} from '../testing/traveller';

const soldier = { ...adult, discountCards: [{ code: 'C01', serialNumber: '2060000001' }] };
const option = (optionName: string, quantity: number) => ({ optionName, quantity });

it.each<[string, Place, Place, object]>([
  ['one adult, at both speeds', 'paris', 'lyon', {}],
  [
    'a family with a pet',
    'parisSud',
    'marseille',
    { passengers: [adult, adult, child], nbAnimal: 1 },
  ],
  ['a soldier, with a change', 'lyon', 'madrid', { passengers: [soldier, adult] }],
  ['a child, with a change of speed', 'lille', 'tours', { passengers: [adult, child] }],
  ['two, on the show-case line', 'parisEst', 'dijon', { passengers: [adult, child], nbAnimal: 1 }],
])('costs in the cart what the card said, for %s', async (_, from, to, party) => {
  const { search, book } = traveller();
  const services = (await search(from, to, 3, party)).outbound.filter(
    ({ price }) => price !== null,
  );
  expect(services).not.toHaveLength(0);

  for (const service of services) {
    const open = service.packages.filter(({ isPackageFull }) => !isPackageFull);
    expect(service.price).toBe(Math.min(...open.map(({ price }) => price!)));
    for (const { productFamilyId, price, originalPrice } of open) {
      const { booking, on } = await book(service, productFamilyId);
      expect(booking).toMatchObject({ price, originalPrice, totalPriceToBePaid: price });
      await on('DELETE /provisional');
    }
  }
});

it('keeps the price of a search past midnight, and trusts no price that is sent', async () => {
  const { search, book, passSeconds } = traveller({}, '2026-05-04T23:55:00+02:00');
  const service = last((await search('parisSud', 'marseille', 1)).outbound);
  const packages = service.packages.map(each => ({ ...each, price: 1, originalPrice: 1 }));

  passSeconds(600);
  expect((await book({ ...service, price: 1, packages })).booking.price).toBe(service.price);
});

it('takes a booking from the search to its tickets', async () => {
  const { search, book, send, standIn } = traveller();
  const party = { passengers: [child, soldier], nbAnimal: 1, inboundDate: inDays(34) };
  const { outbound, inbound = [] } = await search('parisSud', 'marseille', 30, party);
  const { booking, number, on, pay } = await book(first(outbound), 'NEXT', { nbBabies: 1 });
  const fare = first(segmentOf(booking).seatMapPassengers).seatPrice;
  expect(booking).toMatchObject({
    error: null,
    expiryTimestamp: '2026-05-04T05:15:00+02:00',
    passengers: [
      { id: 'passenger_1', type: 'A' },
      { id: 'passenger_2', type: 'C' },
    ],
    nbBabies: 1,
    price: fare + 8 + 10,
    totalDiscount: fare / 3,
    isTicketAvailable: false,
  });
  expect(booking.outbound.newPrice).toBeUndefined();

  await on('POST /addinboundbooking', chosen(first(inbound)));
  expect((await on('POST /backTravel', { direction: 'inbound' })).data.price).toBe(booking.price);
  const back = last(inbound);
  const { price: tickets } = (await on('POST /addinboundbooking', chosen(back, 'PLUS'))).data;
  expect(tickets).toBe(booking.price + (back.price ?? 0) + 12);

  const add = async (...options: object[]) =>
    (await on('POST /addOptions', { direction: 'outbound', options })).data;
  expect((await add(option('luggage', 1))).price).toBe(tickets + 5);
  expect((await on('POST /backOption', { direction: 'outbound' })).data.price).toBe(tickets);
  await add(option('luggage', 99), option('flex', 1), option('flexChild', 1), option('bike', -1));
  expect(segmentOf(await add(option('luggage', -3))).options).toMatchObject([
    { optionName: 'flex', name: 'ZENTAFLEX', quantity: 1 },
    { optionName: 'flex', name: 'ZENTAFLEX enfant', quantity: 1 },
    { optionName: 'luggage', quantity: 1 },
  ]);

  await on('POST /updatecontacts', contactsFor(booking));
  await on('POST /updateOptins', { mailOptoutZenta: true, mailOptinPartn: false });
  const query = seatQuery(segmentOf(booking));
  const map = await on<APITypes.SeatMapResponse>('POST /getSeatMap', query);
  const seat = first(freeSeatsOf(map.data, 'FR_SOLO'));
  await on('POST /chooseSeats', { ...query, passengers: [{ id: 'passenger_1', seat }] });

  await on('POST /addvoucher', { voucherCode: 'PROMO5' });
  await on('POST /addvoucher', { voucherCode: ' avoir10 ' });
  const cart = (await on('DELETE /deletevoucher', { voucherCode: 'PROMO5' })).data;
  const price = tickets + 9 + 5 + 7;
  expect(cart).toMatchObject({
    price,
    totalPriceToBePaid: price - 10,
    expiryTimestamp: booking.expiryTimestamp,
  });
  expect(await on('GET /confirm')).toMatchObject({ status: 409, data: { error: { code: 409 } } });

  expect((await pay()).data).toEqual({ challenge: false });
  const paid = (await on('POST /booking', { email: BUYER })).data;
  expect(paid).toMatchObject({
    price,
    totalVoucher: 10,
    totalPriceToBePaid: 0,
    isTicketAvailable: true,
    createTimestamp: booking.createTimestamp,
  });
  expect(paid.expiryTimestamp).toBeUndefined();
  expect(paid.lastModified).not.toBe(booking.lastModified);
  expect((await pay()).status).toBe(409);
  expect((await on('POST /addOptions', { direction: 'outbound', options: [] })).status).toBe(409);

  const { data } = await on<APITypes.TicketsDetails>(`GET /${BUYER}/getTickets`);
  expect(data.outbound?.segments[0]?.passengers).toMatchObject([
    { lastName: 'Blanc', seatMapPassenger: { seat } },
    { type: 'C' },
  ]);
  expect((await send(`POST /Data/${number}/pkPasses`, { email: BUYER })).data).toHaveLength(4);
  expect(standIn.mails()).toMatchObject([{ to: BUYER, code: number }]);
});

it('drops a booking when its hold expires, and frees its seats and vouchers', async () => {
  const { search, book, bookAny, passSeconds, standIn } = traveller();
  const lastSeats = async () => train((await search('parisEst', 'dijon', 2, three)).outbound, 7905);
  const three = { passengers: [adult, adult, adult] };
  const service = await lastSeats();
  const { on } = await book(service);
  await on('POST /addvoucher', { voucherCode: 'AVOIR10' });

  passSeconds(899);
  expect((await on('POST /refreshBooking', { vedereviroMatchingId: null })).status).toBe(200);
  passSeconds(899);
  const other = await bookAny();
  const voucher = async () => (await other.on('POST /addvoucher', { voucherCode: 'AVOIR10' })).data;
  expect((await book(service)).status).toBe(409);
  expect((await lastSeats()).full).toBe(true);
  expect((await voucher()).error).not.toBeNull();

  passSeconds(1);
  expect(await on('POST /backOption', { direction: 'outbound' })).toMatchObject({
    status: 404,
    data: { error: { code: 404 } },
  });
  expect((await on('DELETE /provisional')).status).toBe(200);
  expect((await lastSeats()).remainingSeats).toBe(3);
  expect((await voucher()).totalVoucher).toBe(10);

  standIn.expire('hold');
  expect((await other.on('GET /confirm')).status).toBe(404);
});

it('gives the last seats to one of two buyers who ask together', async () => {
  const { search, book } = traveller();
  const { outbound } = await search('parisEst', 'dijon', 2, { passengers: [adult, adult] });
  const responses = await Promise.all([book(train(outbound, 7905)), book(train(outbound, 7905))]);
  expect(responses.map(({ status }) => status).sort()).toEqual([200, 409]);
});

it('refuses an inbound train that leaves before the outbound train arrives', async () => {
  const { search, book } = traveller();
  const { outbound, inbound = [] } = await search('parisSud', 'marseille', 5, {
    inboundDate: inDays(5),
  });
  const { on } = await book(last(outbound));
  expect((await on('POST /addinboundbooking', chosen(first(inbound)))).status).toBe(409);
});

it('puts a booking into the account of its customer, and hides it from the others', async () => {
  const { bookAny, logIn, send, standIn } = traveller();
  const upcoming = async () =>
    (await send<APITypes.CustomerBookings>('GET /Crm/getBookings', undefined, { bearer: CUSTOMER }))
      .data.bookings;
  await logIn('bruno@example.test');
  const { number, pay } = await bookAny(CUSTOMER);
  expect(await upcoming()).toEqual([]);

  const alice = deviceOf(standIn);
  await alice.logIn('alice@example.test');
  const methods = await alice.send(`GET /Sale/${number}/getpaymentmethods`, undefined, {
    bearer: CUSTOMER,
  });
  expect(methods.status).toBe(404);

  await pay();
  expect(await upcoming()).toMatchObject([{ bookingReference: number, originSynonyms: ['Paris'] }]);
});

it('confirms a free booking again for its buyer, and for nobody else', async () => {
  const { search, book, publicToken, send } = traveller();
  const gift = train((await search('parisEst', 'dijon', 2)).outbound, 7901);
  const { on, number } = await book(gift, 'NEXT', {}, await publicToken());

  expect((await on('GET /confirm')).data.isTicketAvailable).toBe(true);
  expect((await on('GET /confirm')).status).toBe(200);
  expect((await send(`GET /Sale/${number}/confirm`)).status).toBe(404);
});
