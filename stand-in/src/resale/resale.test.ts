import type { APITypes } from '@zenta/core';
import { first } from '../frame/lists';
import { adult, codes, segmentOf, train, traveller } from '../testing/traveller';

type Link = { matchingId?: string | null; token?: string | null };

const some = expect.any(String);

function market() {
  const device = traveller();
  const { about, search, book, standIn } = device;
  const resale = about('Sale/vedereviro');
  const wanted = ({ segments, departureStation, arrivalStation }: APITypes.Service) => ({
    serviceName: first(segments).serviceName,
    departureStation,
    arrivalStation,
    passengers: [adult],
  });

  function linkFor(email: string): Link {
    const { searchParams } = new URL(first(standIn.mails().filter(({ to }) => to === email)).link);
    return { matchingId: searchParams.get('matching_id'), token: searchParams.get('token') };
  }

  async function buy({ journeySearchInput }: APITypes.VedereviroAssignment, token?: Link['token']) {
    const { outbound } = await search('paris', 'paris', 0, journeySearchInput);
    expect(outbound).toMatchObject([{ full: false, packages: [{ isPackageFull: false }] }]);
    const vedereviro = { matchingId: journeySearchInput.vedereviroMatchingId, token };
    return {
      service: first(outbound),
      ...(await book(first(outbound), undefined, { vedereviro })),
    };
  }

  return {
    ...device,
    linkFor,
    buy,
    toRennes: async (days: number, email?: string) =>
      train((await search('parisOuest', 'rennes', days, { email })).outbound, 6505),
    showCase: async (number: number) =>
      train((await search('parisEst', 'dijon', 2)).outbound, number),
    wait: (service: APITypes.Service, email: string) =>
      resale('POST /preorder', { ...wanted(service), email }),
    assign: (link: Link) => resale<APITypes.VedereviroAssignment>('POST /assignSellers', link),
    assignDirect: (service: APITypes.Service) =>
      resale<APITypes.VedereviroAssignment>('POST /assignSellersDirect', wanted(service)),
    decline: (link: Link) => resale('POST /declineMatching', link),
  };
}

const offerOf = ({ outbound }: APITypes.BookingRecord) => [
  {
    departureStationUic: outbound.departureStation.UICStationCode,
    arrivalStationUic: outbound.arrivalStation.UICStationCode,
    serviceName: first(outbound.segments).serviceName,
    serviceDate: outbound.serviceDate,
  },
];

it('takes a seat from its seller, through the waiting list, to a buyer', async () => {
  const { open, toRennes, wait, linkFor, assign, decline, buy } = market();
  const [anna, ben] = ['anna@example.test', 'ben@example.test'];
  await wait(await toRennes(6), anna);
  expect((await wait(await toRennes(6), ben)).data).toEqual({ waitingSlot: 2 });

  const seller = await open('SELLME');
  const { seat } = first(segmentOf(seller.booking).seatMapPassengers);
  expect((await seller.on('POST /vedereviro/sell', offerOf(seller.booking))).data).toEqual({
    registered: true,
  });
  expect((await seller.read()).outbound).toMatchObject({
    newPrice: seller.booking.price,
    vedereviro: { waitingSlot: 1 },
  });
  expect((await toRennes(6, ben)).vedereviro).toMatchObject({
    canVedereviroDirect: false,
    waitingSlot: 1,
  });

  expect((await assign({ ...linkFor(anna), token: 'guessed' })).data).toMatchObject({
    code: 16402,
  });
  expect((await decline(linkFor(anna))).status).toBe(200);
  const { data: assignment } = await assign(linkFor(ben));
  expect(assignment.seats).toEqual([{ carriage: seat?.carriage, seat: seat?.number }]);

  const { service, booking, pay } = await buy(assignment, linkFor(ben).token);
  expect(booking.price).toBe(service.vedereviro.vedereviroPrices?.total);
  expect(segmentOf(booking).seatMapPassengers).toMatchObject([{ seat }]);
  expect((await decline(linkFor(ben))).status).toBe(409);
  expect((await seller.read()).outbound.state).toBeNull();

  await pay();
  expect((await seller.read()).outbound).toMatchObject({
    state: 'Cancelled',
    cancellationReason: 'VEDEREVIRO',
    vedereviro: { waitingSlot: null },
  });
  expect(first(await seller.vouchers()).amount).toBeCloseTo(seller.booking.price * 0.8);
  expect((await assign(linkFor(ben))).data).toMatchObject({ code: 16402 });
  expect(
    (await seller.on('POST /vedereviro/delete', { outbound: true, inbound: false })).data,
  ).toMatchObject({ messageFront: some });
});

it('keeps a seat that nobody waits for 300 seconds, and then as long as a booking holds it', async () => {
  const { toRennes, assignDirect, buy, passSeconds } = market();
  const isDirect = async () => (await toRennes(7)).vedereviro.canVedereviroDirect;
  const service = await toRennes(7);

  await assignDirect(service);
  passSeconds(299);
  expect(await isDirect()).toBe(false);
  expect((await assignDirect(service)).data).toMatchObject({ code: 16402 });
  passSeconds(1);
  expect(await isDirect()).toBe(true);

  await buy((await assignDirect(service)).data);
  passSeconds(899);
  expect(await isDirect()).toBe(false);
  passSeconds(1);
  expect(await isDirect()).toBe(true);
});

it.each<
  [string, (seller: Awaited<ReturnType<ReturnType<typeof market>['open']>>) => Promise<unknown>]
>([
  ['withdraws it', ({ on }) => on('POST /vedereviro/delete', { outbound: true, inbound: false })],
  [
    'exchanges the journey',
    async ({ rebook, searchExchange }) => rebook(first(await searchExchange('outbound'))),
  ],
  [
    'cancels the journey',
    ({ on, booking }) =>
      on('POST /cancelJourneys', { segments: [segmentOf(booking).serviceIdentifier] }),
  ],
])('ends an offer when the seller %s, and takes no money from its buyer', async (_, end) => {
  const { open, toRennes, assignDirect, buy } = market();
  const buyer = await buy((await assignDirect(await toRennes(7))).data);
  const seller = await open('ONSALE');
  await end(seller);

  expect((await seller.read()).outbound.vedereviro.waitingSlot).toBeNull();
  expect((await buyer.pay()).data.error).toBeDefined();
  expect((await buyer.on('POST /booking', {})).data).toMatchObject({ error: { code: 16401 } });
});

it.each(['ONEWAY', 'ONSALE', 'SOLDIT'])('does not put %s on offer', async number => {
  const { on, booking } = await market().open(number);
  expect(await on('POST /vedereviro/sell', offerOf(booking))).toMatchObject({
    status: 409,
    data: { messageFront: some },
  });
});

it.each<[number, object]>([
  [7913, { status: 200, data: { journeySearchInput: { origin: codes.parisEst }, seats: [{}] } }],
  [7915, { status: 409, data: { code: 16402 } }],
  [7917, { status: 409, data: { code: 409, messageFront: some } }],
])('responds to a buyer of the seat on %i', async (number, response) => {
  const { showCase, assignDirect } = market();
  expect(await assignDirect(await showCase(number))).toMatchObject(response);
});

it('sells the seat of the link "match-ok", and refuses the two other links', async () => {
  const { assign, buy } = market();
  const open = async (matchingId: string) => (await assign({ matchingId, token: 't' })).data;

  expect(await open('match-gone')).toEqual({ code: 16402, message: some });
  expect(await open('match-text')).toEqual({ code: 409, message: some });
  const { pay } = await buy(await open('match-ok'), 't');
  expect((await pay()).data).toEqual({ challenge: false });
});

it('puts an e-mail on the list of 7909 once, and none on that of 7907', async () => {
  const { showCase, wait } = market();
  const join = async (number: number, email: string) =>
    (await wait(await showCase(number), email)).data;

  expect(await join(7909, 'anna@example.test')).toEqual({ waitingSlot: 1 });
  expect(await join(7909, 'Anna@example.test')).toMatchObject({
    messageFront: 'VEDEREVIRO_USER_ALREADY_ON_THE_WAITING_LIST',
  });
  expect(await join(7907, 'anna@example.test')).toMatchObject({ code: 409 });
});
