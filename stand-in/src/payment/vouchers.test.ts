import type { APITypes } from '@zenta/core';
import { first } from '../frame/lists';
import { CUSTOMER } from '../testing/connect';
import { BUYER, contactsFor, segmentOf, traveller } from '../testing/traveller';

const callbacks = {
  callbackUrlSuccess: 'https://next.zenta.example/fr-FR/after-sale/refund-success',
  callbackUrlError: 'https://next.zenta.example/fr-FR/after-sale/refund-error',
};

function withRefunds() {
  const device = traveller();
  const details = (token: string) => device.send(`GET /AfterSale/refundDetails?token=${token}`);
  async function fillIn(token: string, choice: string) {
    const { data } = await device.send<{ url: string }>('POST /AfterSale/getRefundFormLink', {
      token,
      ...callbacks,
    });
    expect(await (await device.fetch(data.url)).text()).toContain(`id="${choice}"`);
    return device.press(data.url, choice);
  }
  return { ...device, details, fillIn };
}

it.each<[string, string, number, boolean]>([
  ['AVOIR10', 'VOUCHER', 10, false],
  ['PROMO5', 'DISCOUNT', 5, true],
])('takes %s off the price', async (code, type, amount, isGoodAgain) => {
  const { bookAny } = traveller();
  const { on, booking, pay } = await bookAny();
  const voucher = { voucherCode: code };

  expect((await on('POST /addvoucher', voucher)).data).toMatchObject({
    vouchers: [{ code, type, amount }],
    totalPriceToBePaid: booking.price - amount,
  });
  expect((await on('POST /addvoucher', voucher)).data.error).not.toBeNull();
  await pay();
  expect((await (await bookAny()).on('POST /addvoucher', voucher)).data.error === null).toBe(
    isGoodAgain,
  );
});

it('takes only what is due from a large voucher, and keeps the rest', async () => {
  const { bookAny, standIn } = traveller();
  const { on, booking } = await bookAny();
  await on('POST /addvoucher', { voucherCode: 'AVOIR500' });
  await on('POST /addOptions', {
    direction: 'outbound',
    options: [{ optionName: 'luggage', quantity: 1 }],
  });

  const price = booking.price + 5;
  expect((await on('GET /confirm')).data).toMatchObject({
    totalVoucher: price,
    isTicketAvailable: true,
  });
  expect(standIn.state().vouchers.get('AVOIR500')).toMatchObject({
    status: 'Available',
    remainingAmount: 10_000 - price,
  });
});

it.each([
  ['EXPIRED1', 'voucher expired'],
  ['USED0001', 'voucher used'],
  ['constructor', 'unknown code'],
])('refuses %s with a text for the traveller', async (voucherCode, message) => {
  const { on } = await traveller().bookAny();
  const { status, data } = await on('POST /addvoucher', { voucherCode });
  expect(status).toBe(200);
  expect(data).toEqual({ error: { code: 400, message, messageUser: expect.any(String) } });
});

it('does not turn a promotion code into money', async () => {
  const { bookAny, open } = traveller();
  const { on, booking, number, pay } = await bookAny();
  await on('POST /updatecontacts', contactsFor(booking));
  await on('POST /addvoucher', { voucherCode: 'PROMO5' });
  await pay();

  const sold = await open(number, BUYER);
  await sold.on('POST /cancelJourneys', { segments: [segmentOf(booking).serviceIdentifier] });
  expect(await sold.vouchers()).toMatchObject([{ amount: booking.price - 5 }]);
});

it.each<[string, number, object]>([
  ['fees', 200, { amount: 12.5, isAdditionalFeesRefund: true }],
  ['voucher', 200, { amount: 20, voucherCode: 'AVOIR20', isAdditionalFeesRefund: false }],
  ['mail', 200, { typeModal: 'emailSent' }],
  ['late', 400, { typeModal: 'refundKO' }],
  ['broken', 400, { typeModal: 'erreur' }],
  ['unknown', 400, { typeModal: 'erreur' }],
])('responds to the refund link "%s"', async (token, status, data) => {
  expect(await withRefunds().details(token)).toMatchObject({ status, data });
});

it.each(['fees', 'voucher'])('pays the link "%s" back once, through the form', async token => {
  const { details, fillIn } = withRefunds();
  expect(await fillIn(token, 'fail')).toBe(callbacks.callbackUrlError);
  expect(await fillIn(token, 'accept')).toBe(callbacks.callbackUrlSuccess);
  expect((await details(token)).data).toMatchObject({ typeModal: 'refundKO' });
});

it('does not pay back a voucher that a cart holds', async () => {
  const { details, bookAny } = withRefunds();
  await (await bookAny()).on('POST /addvoucher', { voucherCode: 'AVOIR20' });
  expect((await details('voucher')).status).toBe(400);
});

it('gives alice vouchers in every state, and four recredit outcomes', async () => {
  const { send, logIn, standIn, fillIn } = withRefunds();
  const bearer = CUSTOMER;
  const vouchers = async () =>
    (await send<APITypes.Voucher[]>('GET /Crm/vouchers', undefined, { bearer })).data;
  await logIn('alice@example.test');
  const all = await vouchers();
  expect(new Set(all.map(({ status }) => status)).size).toBe(6);

  const ends = [];
  for (const { code, associatedBookingNumber } of all.filter(each => each.refundableStatus)) {
    const route = `POST /AfterSale/${associatedBookingNumber}/refundVoucher/${code}` as const;
    const { status, data } = await send<APITypes.RecreditResult>(route, undefined, { bearer });
    ends.push(data.typeModal ?? status);
  }
  expect(ends).toEqual(['info', 'emailSent', 'refundKO', 500]);

  await fillIn(new URL(first(standIn.mails()).link).searchParams.get('token') ?? '', 'accept');
  const statuses = (await vouchers()).slice(0, 4).map(({ status }) => status);
  expect(statuses).toEqual(['Recredited', 'Recredited', 'Available', 'Available']);
});
