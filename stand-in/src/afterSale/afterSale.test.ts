import type { APITypes } from '@zenta/core';
import { first, last } from '../frame/lists';
import { CUSTOMER } from '../testing/connect';
import { card, codes, contactsFor, inDays, segmentOf, traveller } from '../testing/traveller';

type Opened = Awaited<ReturnType<ReturnType<typeof traveller>['open']>>;

/**
 * Leaves a pending change behind, for which the tests below expect 5 more to pay. `more` is spread
 * last, so it can add fields to the body or replace them.
 */
const addLuggage = ({ on }: Opened, more?: object) =>
  on('POST /addOptions', {
    direction: 'outbound',
    options: [{ optionName: 'luggage', quantity: 1 }],
    ...more,
  });

it('takes a booking through an exchange, a cancellation and a refund', async () => {
  const { open } = traveller();
  const opened = await open('PETKID');
  const { booking, on, read, searchExchange, rebook, products, pay, vouchers } = opened;
  // Taken before any change, since the later amounts are worked out from it.
  const oldPrice = booking.price;
  expect(booking.outbound).toMatchObject({ oldPrice, newPrice: oldPrice, ticketDifference: 0 });

  const services = await searchExchange('outbound', inDays(1));
  const calendar = await on<APITypes.DayPrice[]>('POST /Calendar/prices', {
    origin: codes.parisSud,
    destination: codes.marseille,
    direction: 'outbound',
    passengers: [],
    begin: inDays(1),
    end: inDays(1),
  });
  // The calendar and the search must agree on the best price of the same day.
  expect(first(calendar.data).price).toBe(services.find(each => each.isBestPrice)?.price);

  // A train dearer than the present one is needed, so that the exchange leaves a difference to
  // pay.
  const dearer = first(services.filter(({ price }) => (price ?? 0) > oldPrice));
  const difference = (dearer.price ?? 0) - oldPrice;
  await rebook(first(services));
  // The second exchange replaces the first one, and the difference is still measured from the firm
  // booking. If the dearer train costs 15 more, 15 + 12 = 27 is due.
  expect((await rebook(dearer)).data).toMatchObject({
    expiryTimestamp: '2026-05-04T05:15:00+02:00',
    passengers: booking.passengers,
    totalExchangeProvisionalFees: 12,
    totalPriceToBePaid: difference + 12,
    outbound: { oldPrice, newPrice: dearer.price, ticketDifference: difference, animalPrice: 10 },
  });

  expect(segmentOf((await addLuggage(opened)).data).options).toMatchObject([
    { addedProvisionalCount: 1 },
  ]);
  expect((await products()).options).toContainEqual(
    expect.objectContaining({ optionName: 'luggage', minQuantity: 1, quantity: 4 }),
  );
  const { data } = await on('POST /addvoucher', { voucherCode: 'AVOIR10' });
  // The voucher lowers what is due but not the total of the options. With a difference of 15 that
  // makes 15 + 12 + 5 - 10 = 22.
  expect(data).toMatchObject({ totalNewOptions: 5, totalPriceToBePaid: difference + 12 + 5 - 10 });
  // Confirming does not replace payment: with an amount still due it is refused.
  expect((await on('GET /confirm')).status).toBe(409);

  await pay();
  // The fee of 12 is paid but does not become part of the booking's price, and the voucher does
  // not lower that price.
  const price = oldPrice + difference + 5;
  const firm = await read();
  expect(firm).toMatchObject({ price, totalOldPrice: price, totalPriceToBePaid: 0 });
  expect(firm.expiryTimestamp).toBeUndefined();
  const { outbound } = (await on<APITypes.TicketsDetails>('GET /getTickets')).data;
  expect(outbound?.segments[0]?.passengers?.[0]?.ticket.billetText).toContain(dearer.id);

  const cancel = () => on('POST /cancelJourneys', { segments: [dearer.id] });
  expect((await cancel()).data).toMatchObject({
    canModify: false,
    outbound: { state: 'Cancelled' },
  });
  // The same request again finds no journey left to cancel.
  expect((await cancel()).status).toBe(404);
  const voucher = first(await vouchers());
  expect(voucher).toMatchObject({ amount: price, refundableStatus: true });

  expect((await on(`POST /refundVoucher/${voucher.code}`)).data).toMatchObject({
    typeModal: 'info',
  });
  // A voucher can be refunded once. After that it stays in the list, marked as recredited.
  expect((await on(`POST /refundVoucher/${voucher.code}`)).status).toBe(400);
  expect(await vouchers()).toMatchObject([{ status: 'Recredited', refundDate: inDays(0) }]);
});

it.each([
  ['TODAY1', [true]],
  ['TODAY2', [false]],
  ['REFUND', [false, true]],
])('says for each train of %s whether its passengers are ready to board', async (number, ready) => {
  const { on } = await traveller().open(number);
  const { outbound } = (await on<APITypes.TicketsDetails>('GET /getTickets')).data;
  // There is one flag for each train, in the order of travel, so [false, true] for REFUND means
  // that just its second train is ready.
  expect(outbound?.segments.map(({ passengers }) => passengers?.[0]?.readyToGo)).toEqual(ready);
});

describe('a pending change', () => {
  type Device = ReturnType<typeof traveller>;

  // Each row has an event that comes between adding the luggage and opening the booking again, and
  // whether the change outlives it. The hold lasts 900 seconds, so the change is still there after
  // 899 and gone after 900.
  it.each<[string, (opened: Opened, device: Device) => unknown, boolean]>([
    ['a read by its owner', ({ on }) => on('GET /booking'), false],
    [
      'a read with other tokens',
      async (_, { open }) => (await open('ONEWAY')).on('GET /booking'),
      true,
    ],
    ['a revert', ({ on }) => on('DELETE /revert'), false],
    ['899 seconds', (_, { passSeconds }) => passSeconds(899), true],
    ['900 seconds', (_, { passSeconds }) => passSeconds(900), false],
    [
      'a read with the refreshed tokens of its owner',
      async ({ pair }, { send, about }) => {
        // Refreshed tokens count as the same owner, so a read with them must drop the change just
        // as a read with the first pair does.
        const bearer = pair.data.refreshToken;
        const { data } = await send<APITypes.Token>('POST /Token/refreshToken', undefined, {
          bearer,
        });
        await about('AfterSale/ONEWAY', data.token)('GET /booking');
      },
      false,
    ],
  ])('after %s', async (_, event, isKept) => {
    const device = traveller();
    const opened = await device.open('ONEWAY');
    await addLuggage(opened);
    await event(opened, device);
    // Opening again brings other tokens, so this read does not itself drop the change: 5 means
    // that the luggage is still pending, 0 that it is gone.
    expect((await device.open('ONEWAY')).booking.totalPriceToBePaid).toBe(isKept ? 5 : 0);
  });

  it('may be paid by a customer who does not hold the booking', async () => {
    const { open, logIn, about } = traveller();
    const opened = await open('ONEWAY');
    await addLuggage(opened);
    await logIn('bruno@example.test');

    await about('Hub/ONEWAY', CUSTOMER)('POST /makePayment', card('1112'));
    // A read by the owner drops what is pending, so the 5 in the price proves that the payment
    // made the change firm.
    expect((await opened.on('GET /booking')).data.price).toBe(opened.booking.price + 5);
    // Paying for a booking gives the customer no right to read it.
    expect((await about('AfterSale/ONEWAY', CUSTOMER)('GET /booking')).status).toBe(404);
  });

  it("survives a read and the end of its hold while the bank's response is pending", async () => {
    const { open, press, passSeconds } = traveller({ afterSaleHoldSeconds: 30 });
    const opened = await open('ONEWAY');
    await addLuggage(opened);
    await press(`/sales${(await opened.pay('2227')).data.secureUrl}`, 'pending');

    // After 40 seconds the hold of 30 is over, and the read that follows comes from the owner.
    // Either would end an unpaid change, but neither may do so while the bank has yet to respond.
    passSeconds(40);
    expect((await opened.on('GET /booking')).data).toMatchObject({
      paymentPending: true,
      canModify: false,
    });
    // A second payment is refused as long as the first is undecided.
    expect((await opened.pay()).status).toBe(409);
    // At 60 seconds in all, the bank's response has arrived and the luggage is part of the price.
    passSeconds(20);
    expect(await opened.read()).toMatchObject({
      paymentPending: false,
      price: opened.booking.price + 5,
    });
  });
});

it('keeps the family of an upgrade until it is paid, and leaves its price to the app', async () => {
  const opened = await traveller().open('RETURN');
  expect((await opened.products()).optionUpgrade).toMatchObject({ price: 12, quantity: 2 });

  const { data } = await addLuggage(opened, { upgrade: true });
  // The upgrade costs 12 for each of 2, so 24, and with 5 for the luggage that makes 29. The
  // journey's priceToBePaid leaves the 24 out, because the app adds them itself.
  expect(data).toMatchObject({
    totalPriceToBePaid: 29,
    outbound: {
      priceToBePaid: 5,
      upgradeProvisionalTotalPrice: 24,
      segments: [{ productFamilyId: 'NEXT' }],
    },
  });

  await opened.pay();
  // The family changes from NEXT to PLUS with the payment and not before, and then there is no
  // upgrade left to offer.
  expect(segmentOf(await opened.read())).toMatchObject({ productFamilyId: 'PLUS', packPrice: 12 });
  expect((await opened.products()).optionUpgrade).toBeNull();
});

it('adds children and pets to the journeys that are still to come, and takes them off again', async () => {
  const { addPassengers, booking } = await traveller().open('ONLYIN');
  // Negative numbers take off what the pending change has added.
  const add = (nbChildren: number, nbAnimals = 0) => addPassengers({ nbChildren, nbAnimals });

  // Two children at 8 and one pet at 10 make 26, all for the inbound journey.
  expect((await add(2, 1)).data).toMatchObject({
    passengers: [{}, { id: 'passenger_2', type: 'C', firstName: '' }, { id: 'passenger_3' }],
    totalPriceToBePaid: 26,
    outbound: { ticketDifference: 0 },
    inbound: {
      addedPassengers: { passengers: [{}, {}], unitPrice: 8 },
      addedAnimalProvisionalCount: 1,
      animalProvisionalPrice: 10,
      totalChildrenPrice: 0,
      segments: [{ seatMapPassengers: [{}, {}, {}] }],
    },
  });
  // Seven more children are too many, and no more can be taken off than the 2 children and 1 pet
  // just added. The refusals must leave the change as it was, since the next step removes exactly
  // those three.
  expect([(await add(7)).status, (await add(-3)).status, (await add(0, -2)).status]).toEqual([
    400, 400, 400,
  ]);
  expect((await add(-2, -1)).data).toMatchObject({
    passengers: booking.passengers,
    totalPriceToBePaid: 0,
  });
});

// Renaming a passenger of the firm booking costs 10 unless it has flex. Naming a child who was
// only just added is not charged as a change.
it.each<[string, string, number, string, number]>([
  ['a new name', 'ONEWAY', 0, 'Blanc', 10],
  ['a new name with flex', 'RETURN', 0, 'Blanc', 0],
  ['the name of a new child', 'ONEWAY', 1, 'Garnier', 0],
])('charges for %s', async (_, number, nbChildren, lastName, fee) => {
  const { on, addPassengers } = await traveller().open(number);
  const { data } = await addPassengers({ nbChildren });
  // Built from the record after the passengers were added, so that a new child is included.
  const changed = await on('POST /updatecontacts', contactsFor(data, lastName));
  expect(changed.data).toMatchObject({ updatedCustomer: true, totalExchangeProvisionalFees: fee });
});

it('exchanges one train of two, as long as the other can be reached', async () => {
  const { booking, searchExchange, rebook } = await traveller().open('CHANGE');
  const [kept, replaced] = booking.outbound.segments.map(each => each.serviceIdentifier);
  // Leaves out the first train of a journey that was found, as only the second one is to be
  // replaced.
  const withOnly = (service: APITypes.Service) => ({
    ...service,
    segments: service.segments.slice(1),
  });

  const early = withOnly(first(await searchExchange('outbound', inDays(11))));
  // The second argument names the train to replace. The kept train would not connect with this
  // one, hence the refusal.
  expect((await rebook(early, replaced)).status).toBe(409);

  const late = withOnly(last(await searchExchange('outbound')));
  // The kept train stays in first place with its own family, and the new one follows it.
  expect((await rebook(late, replaced)).data.outbound.segments).toMatchObject([
    { serviceIdentifier: kept, productFamilyId: 'PLUS' },
    { serviceIdentifier: first(late.segments).id },
  ]);
});

it('lets the outbound journey pass the inbound one only while both are being exchanged', async () => {
  const { searchExchange, rebook, on } = await traveller().open('RETURN');
  await rebook(first(await searchExchange('outbound', inDays(100))));
  // Covers the amount due, so that the refusal below can only come from the outbound journey
  // falling after the inbound one.
  await on('POST /addvoucher', { voucherCode: 'AVOIR500' });
  expect((await on('GET /confirm')).status).toBe(409);

  await rebook(first(await searchExchange('inbound', inDays(101))));
  // With the inbound journey moved to the day after the outbound one, the same request passes
  // without a payment.
  expect((await on('GET /confirm')).data.inbound?.serviceDate).toBe(inDays(101));
});

it('sends a device only the bookings that it may see and does not have yet', async () => {
  const { open, send, logIn } = traveller();
  const opened = await open('ONEWAY');
  const { lastModified, customer } = opened.booking;
  // One entry for each case: a matching address with the date of the last change, no address, a
  // wrong address, and an unknown booking.
  const kept = [
    { bookingNumber: 'ONEWAY', email: customer?.email, lastModified },
    { bookingNumber: 'RETURN' },
    { bookingNumber: 'CHANGE', email: 'other@example.test' },
    { bookingNumber: 'NOSUCH', email: customer?.email },
  ];
  const refresh = async (bearer?: string) => {
    const { data } = await send<APITypes.BookingAndTickets[]>(
      'POST /AfterSale/getBookingsAndTickets',
      kept,
      { bearer },
    );
    // An entry without an outbound ticket yields undefined here instead of its number, so the
    // expected lists also check that tickets were sent.
    return data.map(({ booking, tickets }) => tickets?.outbound && booking.bookingNumber);
  };

  await addLuggage(opened);
  // A pending change is no news for the device. Once paid, it makes the booking newer than the
  // device's copy.
  expect(await refresh()).toEqual([]);
  await opened.pay();
  expect(await refresh()).toEqual(['ONEWAY']);
  await logIn('alice@example.test');
  // The customer's login gives access to RETURN, which was listed without an address.
  expect(await refresh(CUSTOMER)).toEqual(['ONEWAY', 'RETURN']);
});

it('mails a lost booking again, with a link that opens it', async () => {
  const { send, standIn } = traveller();
  const lost = { origin: codes.paris, destination: codes.marseille, email: 'guest@example.test' };
  const resend = (days: number) =>
    send('POST /AfterSale/resendticket', { ...lost, departureDate: inDays(days) });
  // The departure date must match the booking: the day in 10 days does, the one in 2 days does
  // not.
  expect([(await resend(10)).status, (await resend(2)).status]).toEqual([204, 404]);

  const encryptedData = new URL(first(standIn.mails()).link).searchParams.get('encryptedData');
  const logIn = (data: unknown) =>
    send('POST /Token/getTokenByEncryptedData', { encryptedData: data });
  expect((await logIn(encryptedData)).data).toMatchObject({ bookingNumber: 'ONEWAY' });
  // The value has to be the one from the mailed link. Text put together from the booking number is
  // refused.
  expect((await logIn('enc ONEWAY')).status).toBe(400);
});
