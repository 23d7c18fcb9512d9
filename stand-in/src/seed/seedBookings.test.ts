import type { APITypes } from '@zenta/core';
import { first, last } from '../frame/lists';
import { CUSTOMER } from '../testing/connect';
import { codes, inDays, segmentOf, traveller } from '../testing/traveller';
import { SEED_CONTACT } from './seedBookings';

const some = expect.any(String);
const changeable = { rebook: true, canAddOption: true, canUpgrade: true, canChangeSeat: true };
const fixed = { rebook: false, canAddOption: false, canUpgrade: false, canChangeSeat: false };
const cancelled = { ...fixed, state: 'Cancelled', segments: [{ state: 'Cancelled' }] };
const stay = (more: object) => ({
  outbound: { segments: [{ stayOverride: { isTrainFull: false, ...more } }] },
});
const leaves = (serviceName: string, clock: string) => ({
  outbound: {
    segments: [
      { serviceName, departureStation: { departureTimestamp: `${inDays(0)}T${clock}:00+02:00` } },
    ],
  },
});

const { open } = traveller();

it.each<[string, object]>([
  [
    'ONEWAY',
    {
      canModify: true,
      canChangeName: true,
      canAddChildren: true,
      canAddAnimal: true,
      canCancelOutound: true,
      inbound: null,
      passengers: [{ type: 'A' }],
      outbound: { ...changeable, serviceDate: inDays(10) },
    },
  ],
  [
    'RETURN',
    {
      passengers: [{ type: 'A' }, { type: 'A' }, { type: 'C' }],
      outbound: { aftersaleFee: 0 },
      inbound: {
        aftersaleFee: 0,
        options: ['flex', 'flex', 'luggage'].map(optionName => ({ optionName })),
      },
    },
  ],
  [
    'CHANGE',
    {
      outbound: {
        segments: [
          { productFamilyId: 'PLUS', arrivalStation: { name: 'Paris Est' } },
          { productFamilyId: 'NEXT', departureStation: { name: 'Paris Ouest' } },
        ],
      },
    },
  ],
  [
    'PETKID',
    {
      passengers: [{ type: 'A' }, { type: 'C' }],
      nbBabies: 1,
      nbAnimal: 1,
      outbound: { animalPrice: 10, totalChildrenPrice: 8 },
    },
  ],
  [
    'WHEELS',
    {
      passengers: [{ disabilityType: 'WH' }, { disabilityType: 'ACC' }],
      canAddChildren: false,
      outbound: { canChangeSeat: false },
    },
  ],
  ['OPNDAY', { isOpenday: true, canModify: true }],
  ['TODAY1', leaves('7801', '06:30')],
  ['TODAY2', leaves('7803', '07:00')],
  [
    'PASSED',
    { canModify: false, canCancelBooking: false, outbound: { ...fixed, serviceDate: inDays(-1) } },
  ],
  ['CANCEL', { canModify: false, inbound: null, outbound: cancelled }],
  [
    'ONLYIN',
    { canCancelOutound: false, canCancelInbound: true, outbound: cancelled, inbound: changeable },
  ],
  ['CRCPAY', { crcPending: true, totalPriceToBePaid: 12 }],
  ['PAYPND', { paymentPending: true, crcPending: false }],
  ['STAYON', stay({ mustChangeStations: false })],
  ['STAYFL', stay({ mustChangeStations: false })],
  [
    'NOSTOP',
    {
      outbound: {
        segments: [
          { stayOverride: { mustChangeStations: true }, stationsCrossedOut: [codes.bordeaux] },
        ],
      },
    },
  ],
  [
    'REFUND',
    {
      canCancelOutound: true,
      cancelOverride: { messageButton: some },
      outbound: {
        segments: [
          { cancelOverrides: [{ herited: false }] },
          { cancelOverrides: [{ herited: true }] },
        ],
      },
    },
  ],
  [
    'NEWDAY',
    { outbound: { rebook: true, rebookOverrides: [{ maintainPrice: true, messageModal: some }] } },
  ],
  ['SELLME', { outbound: { vedereviro: { canVedereviro: true, waitingSlot: null } } }],
  ['ONSALE', { outbound: { state: null, vedereviro: { waitingSlot: 1 } } }],
  ['SOLDIT', { outbound: { ...cancelled, cancellationReason: 'VEDEREVIRO' } }],
  ['LOCKED', { canModify: false }],
  ['ITEMSX', { isBlockedTooManyItems: true, outbound: { canAddOption: false } }],
  ['FEES12', { outbound: { aftersaleFee: 12 } }],
  [
    'BENCHS',
    { outbound: { segments: [{ productFamilyId: 'NEXT' }, { productFamilyId: 'BENCH' }] } },
  ],
])('%s opens in its expected state', async (number, expected) => {
  const { booking } = await open(number);
  expect(booking).toMatchObject({ error: null, isAftersale: true, ...expected });
  expect('rebookOverrides' in booking.outbound).toBe(number === 'NEWDAY');
});

it.each([
  ['CHANGE', [true, false]],
  ['WHEELS', [false]],
  ['BENCHS', [true, false]],
  ['CANCEL', [false]],
])('%s has its seat maps', async (number, maps) => {
  expect(Object.values((await (await open(number)).products()).seatmapsAvailable)).toEqual(maps);
});

it.each([
  ['LOCKED', 'nbAnimals'],
  ['PASSED', 'nbAnimals'],
  ['CANCEL', 'nbAnimals'],
  ['ITEMSX', 'nbAnimals'],
  ['PAYPND', 'nbAnimals'],
  ['WHEELS', 'nbChildren'],
  ['SELLME', 'nbChildren'],
])('%s refuses one more of %s', async (number, count) => {
  const { addPassengers } = await open(number);
  expect((await addPassengers({ [count]: 1 })).status).toBe(409);
});

it.each(['CANCEL', 'ONLYIN', 'SOLDIT'])('%s has its voucher', async number => {
  expect(await (await open(number)).vouchers()).toMatchObject([
    { status: 'Available', refundableStatus: true },
  ]);
});

it.each(['CRCPAY', 'PAYPND'])('%s is settled by the next payment', async number => {
  const { pay, read } = await traveller().open(number);
  await pay();
  expect(await read()).toMatchObject({
    crcPending: false,
    paymentPending: false,
    totalPriceToBePaid: 0,
    canModify: true,
  });
});

it('FEES12 leaves 12 euros to pay on any later train', async () => {
  const { searchExchange, rebook } = await traveller().open('FEES12');
  for (const service of (await searchExchange('outbound')).slice(1))
    expect((await rebook(service)).data).toMatchObject({
      totalPriceToBePaid: 12,
      totalProvisionalCompensationFees: 99 - (service.price ?? 0),
    });
});

it.each<[string, string, string | undefined, string | undefined]>([
  ['STAYON', 'on its train', undefined, undefined],
  ['NOSTOP', 'to another station', undefined, codes.toulouse],
  ['NEWDAY', 'to another day', inDays(3), undefined],
])('%s travels %s for free', async (number, _, day, destination) => {
  const { booking, searchExchange, rebook, on } = await traveller().open(number);
  const { serviceIdentifier } = segmentOf(booking);
  const services = await searchExchange('outbound', day, destination);
  const service = services.find(({ id }) => id === serviceIdentifier) ?? last(services);

  await rebook(service, day ? undefined : serviceIdentifier);
  const { outbound } = (await on('GET /confirm')).data;
  expect(outbound).toMatchObject({
    price: booking.price,
    arrivalStation: service.arrivalStation,
    aftersaleFee: 12,
  });
  expect([outbound.rebookOverrides, first(outbound.segments).stayOverride]).toEqual([
    undefined,
    undefined,
  ]);
});

it('STAYFL finds its train full, and then no longer offers to stay', async () => {
  const { booking, searchExchange, read } = await traveller().open('STAYFL');
  const services = await searchExchange('outbound');

  expect(services.filter(({ full }) => full)).toMatchObject([
    { id: segmentOf(booking).serviceIdentifier },
  ]);
  expect(await read()).toMatchObject(stay({ isTrainFull: true }));
});

it('REFUND is refunded train by train', async () => {
  const { booking, on, vouchers } = await traveller().open('REFUND');
  const { segments } = booking.outbound;
  const states = [];
  for (const { serviceIdentifier } of segments) {
    const { data } = await on('POST /cancelJourneys', { segments: [serviceIdentifier] });
    states.push(data.outbound.state);
    expect(data.outbound.segments.map(each => each.cancelOverrides)).toEqual(
      segments.map(each => each.cancelOverrides),
    );
  }

  expect(states).toEqual([null, 'Cancelled']);
  expect((await vouchers()).map(({ amount }) => amount)).toEqual(
    booking.outbound.segments.map(({ seatMapPassengers }) => first(seatMapPassengers).seatPrice),
  );
});

it.each([
  ['GROUPS', 20001],
  ['NOCONF', 16401],
  ['NOSUCH', 404],
])('%s is refused at both logins with %i', async (number, code) => {
  const { send } = traveller();
  const byMail = await send(`POST /Token/${number}/getTokenBookingByMail`, { email: SEED_CONTACT });
  const byLink = await send('POST /Token/getTokenByEncryptedData', {
    encryptedData: `enc+${number}`,
  });
  expect([byMail.data, byLink.data]).toMatchObject([{ code }, { code }]);
});

describe('an account', () => {
  async function accountOf(name: string) {
    const device = traveller();
    await device.logIn(`${name}@example.test`);
    const crm = device.about('Crm', CUSTOMER);
    const link = (booking: string) =>
      crm<APITypes.CustomerBookings>('POST /linkBooking', { booking, email: SEED_CONTACT });
    return { ...device, crm, link };
  }
  const numbersOf = (list: APITypes.BookingSummaryRecord[]) =>
    list.map(each => each.bookingReference);

  it.each([
    ['alice', ['TODAY1', 'SELLME', 'RETURN'], 7],
    ['bruno', [], 0],
  ])('of %s has its bookings', async (name, upcoming, past) => {
    const { data } = await (
      await accountOf(name)
    ).crm<APITypes.CustomerBookings>('GET /getBookings');
    expect([numbersOf(data.bookings), data.oldBookings.length]).toEqual([upcoming, past]);
  });

  it.each([
    ['NOSUCH', 2101],
    ['RETURN', 2102],
    ['OTHERS', 2103],
    ['CANCEL', 3036],
  ])('refuses to take %s with %i', async (number, code) => {
    expect((await (await accountOf('alice')).link(number)).data).toEqual({ code, message: some });
  });

  it('takes PASSED among the past, and a provisional booking once it is paid', async () => {
    const { link, bookAny } = await accountOf('bruno');
    const { number, pay } = await bookAny();
    expect((await link(number)).data.bookings).toEqual([]);
    await pay();

    const { bookings, oldBookings } = (await link('passed')).data;
    expect([numbersOf(bookings), numbersOf(oldBookings)]).toEqual([[number], ['PASSED']]);
  });

  it('cannot load NOCONF, nor can the sale', async () => {
    const { link, about } = await accountOf('bruno');
    await link('NOCONF');
    const responses = [
      await about('AfterSale/NOCONF', CUSTOMER)('GET /booking'),
      await about('Sale/NOCONF')('POST /booking', { email: SEED_CONTACT }),
      await about('Sale/NOCONF')('GET /confirm'),
    ];
    expect(responses).toMatchObject(
      Array(3).fill({ status: 400, data: { error: { code: 16401 } } }),
    );
  });
});
