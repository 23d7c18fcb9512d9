import type { Fault } from '@zenta/stand-in';
import { Store } from '#core/index';
import { startTraveller } from '#core/store/afterSale/testing/startTraveller';
import { fillInContacts } from '#core/store/sale/testing/pricedSteps';
import { failureIn, newCard, startBuyer } from '#core/store/sale/testing/startBuyer';
import { startCore } from '#core/testing/startCore';

const { AfterSale, Sale } = Store;
const BANK_CARD = newCard('2227');

async function inSale(options?: Parameters<typeof startCore>[0]) {
  const buyer = await startBuyer(startCore(options));
  await buyer.reachCart();
  const answerBank = answeringBankOf(buyer);
  return {
    ...buyer,
    area: Sale,
    answerBank,
    confirm: () => buyer.request(Sale.actions.fetchBooking),
  };
}

async function afterSale(options?: Parameters<typeof startCore>[0]) {
  const traveller = await startTraveller('ONEWAY', startCore(options));
  await addBag(traveller);
  const { fetchBookingWithoutRevert } = AfterSale.actions;
  return {
    ...traveller,
    area: AfterSale,
    answerBank: answeringBankOf(traveller),
    confirm: () => traveller.request(fetchBookingWithoutRevert, 'ONEWAY'),
  };
}

async function addBag({ begin, request }: Awaited<ReturnType<typeof startTraveller>>) {
  await begin({ requiresOutboundModification: true });
  const options = [{ id: 'luggage', quantity: 1 }];
  await request(AfterSale.actions.submitOptions, { direction: 'outbound', options });
}

type Device = Pick<ReturnType<typeof startCore>, 'device'>;

const answeringBankOf =
  ({ device }: Device) =>
  (secureUrl: string | undefined, choice: 'accept' | 'pending' | 'refuse') =>
    device(`/sales${secureUrl}`, { method: 'POST', body: new URLSearchParams({ choice }) });

describe.each([
  ['a sale', inSale],
  ['a change', afterSale],
])('%s', (_, start) => {
  const READING = { path: '*/booking*' };

  it.each<[Omit<Fault, 'match'>, string]>([
    [{ play: 'status', status: 429, body: '<h1>Too many requests</h1>' }, 'NETWORK_ERROR'],
    [{ play: 'status', status: 403, body: { message: 'Blocked' } }, 'NETWORK_ERROR'],
    [{ play: 'unauthorized', times: 0 }, 'NETWORK_ERROR'],
    [{ play: 'status', status: 400, body: { error: { code: 16401 } } }, 'NETWORK_ERROR'],
    [{ play: 'status', status: 404 }, 'SEATS_GONE'],
    [{ play: 'status', status: 400, body: { error: { code: 1, message: 'Gone' } } }, 'SEATS_GONE'],
  ])('that was paid at the bank, when its look-up meets %j, ends with %s', async (fault, end) => {
    const { answerBank, area, request, standIn } = await start();
    const { data } = await request(area.actions.makePayment, BANK_CARD);
    await answerBank(data?.secureUrl, 'accept');
    standIn.play({ match: READING, ...fault });

    expect(failureIn(await request(area.actions.checkPayment, false))).toBe(end);
  });

  it('is known to be unpaid once the bank has refused it', async () => {
    const { answerBank, area, request, standIn } = await start();
    const { data } = await request(area.actions.makePayment, BANK_CARD);
    await answerBank(data?.secureUrl, 'refuse');
    await request(area.actions.checkPayment, true);
    standIn.setOffline(true);

    const { error } = await request(area.actions.makePayment, newCard());
    expect(error?.content.fate).toEqual({ cause: 'connection', mayBeDone: false });
  });

  it('may still be paid after a gateway has given up waiting for the back end', async () => {
    const { area, request, standIn } = await start();
    standIn.play({ match: { path: '*/makePayment' }, play: 'status', status: 504 });

    const { error } = await request(area.actions.makePayment, newCard());
    expect(error?.content).toMatchObject({ message: 'TIMEOUT_ERROR', fate: { mayBeDone: true } });
  });

  it('may still be paid on an earlier page of the bank after a later one was refused', async () => {
    const { answerBank, area, request } = await start();
    const { checkPayment, lookUpPayment, makePayment } = area.actions;
    const { data: first } = await request(makePayment, BANK_CARD);
    await request(checkPayment, false);
    const { data: second } = await request(makePayment, BANK_CARD);
    await answerBank(second?.secureUrl, 'refuse');
    await request(checkPayment, true);

    await answerBank(first?.secureUrl, 'accept');
    expect((await request(lookUpPayment)).data).toBeDefined();
  });

  it('is not forgotten when it is found paid while the traveller prepares another try', async () => {
    const { answerBank, area, dispatch, request, settle } = await start();
    const { checkPayment, endPreparation, lookUpPayment, makePayment, preparePayment } =
      area.actions;
    const { data } = await request(makePayment, BANK_CARD);
    await request(checkPayment, false);
    await answerBank(data?.secureUrl, 'accept');

    dispatch(lookUpPayment());
    dispatch(preparePayment());
    await settle();
    dispatch(endPreparation());
    expect((await request(lookUpPayment)).data).toBeDefined();
  });

  it('is not called changed while its payment is pending', async () => {
    const { answerBank, area, request } = await start();
    const { checkPayment, makePayment, updateOptins } = area.actions;
    const { data } = await request(makePayment, BANK_CARD);
    await request(checkPayment, false);
    await answerBank(data?.secureUrl, 'pending');

    const optins = { acceptedCommercialInfos: true, refusedCommercialInfos: false };
    expect(failureIn(await request(updateOptins, optins))).toBeUndefined();
    expect((await request(makePayment, newCard())).data).toMatchObject({ isPending: true });
  });

  it('counts as not read while the back end has not learned of its payment', async () => {
    const { area, answerBank, confirm, request } = await start();
    const { data } = await request(area.actions.makePayment, BANK_CARD);

    expect((await confirm()).error).toBeDefined();
    await answerBank(data?.secureUrl, 'accept');
    expect((await confirm()).data).toMatchObject({ isTicketAvailable: true });
  });

  it('is found paid where the back end sends no dates of changes', async () => {
    const { area, request, standIn } = await start({ optionalFields: 'absent' });
    standIn.play({ match: { path: '*/makePayment' }, play: 'cutAfter' });
    expect((await request(area.actions.makePayment, newCard())).error).toBeUndefined();
  });

  it('asks the back end no more once its confirmation has opened', async () => {
    const { answerBank, area, confirm, request, standIn } = await start();
    const { data } = await request(area.actions.makePayment, BANK_CARD);
    await answerBank(data?.secureUrl, 'accept');
    standIn.play({ match: READING, play: 'cutBefore' });
    await confirm();

    const before = standIn.log().length;
    expect((await request(area.actions.lookUpPayment)).error).toBeDefined();
    expect(standIn.log()).toHaveLength(before);
  });
});

it('keeps the bill of the next purchase when the first one is read late', async () => {
  const buyer = await inSale();
  const { booking, dispatch, pass, request, select, standIn } = buyer;
  await request(Sale.actions.makePayment, newCard());
  standIn.play({ match: { path: '*/booking' }, play: 'delay', ms: 20_000 });
  dispatch(Sale.actions.fetchBooking());

  dispatch(Sale.actions.paymentReset());
  dispatch(Sale.actions.resetSale());
  await buyer.reachCart();
  await request(Sale.actions.makePayment, newCard());
  await pass(20_000);
  expect(select(state => state.sale.bill.booking?.bookingNumber)).toBe(booking()?.bookingNumber);
});

it('finds a sale paid whose e-mail was corrected after the page of the bank', async () => {
  const buyer = await inSale();
  const { checkPayment, lookUpPayment, makePayment } = Sale.actions;
  const { data } = await buyer.request(makePayment, BANK_CARD);
  await buyer.request(checkPayment, false);
  await fillInContacts(buyer, {}, 'grace@example.org');

  await buyer.answerBank(data?.secureUrl, 'accept');
  expect((await buyer.request(lookUpPayment)).data).toBeDefined();
});

it('finds a change paid to which something free was added after the page of the bank', async () => {
  const { answerBank, request } = await afterSale();
  const { checkPayment, lookUpPayment, makePayment, submitOptions } = AfterSale.actions;
  const { data } = await request(makePayment, BANK_CARD);
  await request(checkPayment, false);
  const options = [{ id: 'pram', quantity: 1 }];
  await request(submitOptions, { direction: 'outbound', options });

  await answerBank(data?.secureUrl, 'accept');
  expect((await request(lookUpPayment)).data).toBeDefined();
});

it('finds a change paid after which the traveller began another, which has run out', async () => {
  const { answerBank, pass, request } = await afterSale({ afterSaleHoldSeconds: 60 });
  const { checkPayment, lookUpPayment, makePayment, submitOptions } = AfterSale.actions;
  const { data } = await request(makePayment, BANK_CARD);
  await request(checkPayment, false);
  await answerBank(data?.secureUrl, 'accept');
  const options = [{ id: 'luggage', quantity: 2 }];
  await request(submitOptions, { direction: 'outbound', options });

  await pass(61_000);
  expect((await request(lookUpPayment)).data).toBeDefined();
});

it('does not take the next change of a booking for the one that was paid before', async () => {
  const traveller = await afterSale({ afterSaleHoldSeconds: 60 });
  const { answerBank, confirm, pass, request, standIn } = traveller;
  const { makePayment, fetchBooking, lookUpPayment } = AfterSale.actions;
  const { data } = await request(makePayment, BANK_CARD);
  await answerBank(data?.secureUrl, 'accept');
  standIn.play({ match: { path: '*/bookingWithoutRevert' }, play: 'cutBefore' });
  await confirm();

  await request(fetchBooking, 'ONEWAY');
  await addBag(traveller);
  await pass(61_000);
  expect((await request(lookUpPayment)).data).toBeUndefined();
});
