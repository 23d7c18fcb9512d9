import type { Action } from '@reduxjs/toolkit';
import type { Fault } from '@zenta/stand-in';
import { getApi } from '#core/api';
import type * as APITypes from '#core/api/types';
import { settings } from '#core/settings';
import { Payment } from '#core/store/payment';
import { dataOf } from '#core/store/responses';
import { Sale } from '..';
import {
  applePay,
  failureIn,
  newCard,
  savedCard,
  startBuyer,
  type Buyer,
} from '../testing/startBuyer';

const { actions, selectors } = Sale;

async function startInCart() {
  const buyer = await startBuyer();
  await buyer.reachCart();
  return buyer;
}

const isPaid = async ({ onBackEnd }: Buyer) => (await onBackEnd()).isTicketAvailable;

it.each<[string, Action]>([
  ['/makePayment', actions.makePayment(newCard())],
  ['/makeApplePayment', actions.makeApplePayment(applePay())],
  ['/invoiceTest', actions.makePaymentWithInvoiceTest()],
])('pays once for a double tap by %s', async (path, payment) => {
  const buyer = await startInCart();
  buyer.dispatch(payment);
  buyer.dispatch(payment);
  await buyer.settle();

  expect(buyer.sent(path)).toHaveLength(1);
  expect(await isPaid(buyer)).toBe(true);
});

it('keeps the booking for another means of payment after a refusal', async () => {
  const buyer = await startInCart();
  const { request, select } = buyer;
  expect(failureIn(await request(actions.makePayment, newCard('3332')))).toBe('PAYMENT_REFUSED');
  expect(select(selectors.paymentErrorSelector)).toBe('PAYMENT_REFUSED');
  expect(failureIn(await request(actions.makeApplePayment, applePay('MASTERCARD')))).toBe(
    'PAYMENT_REFUSED',
  );
  expect(await isPaid(buyer)).toBe(false);

  expect((await request(actions.makeApplePayment, applePay())).data).toBe(true);
  expect(await isPaid(buyer)).toBe(true);
});

it("is paid when the bank's challenge is passed", async () => {
  const buyer = await startInCart();
  const { data } = await buyer.request(actions.makePayment, newCard('2227'));
  expect([data?.challenge, await isPaid(buyer)]).toEqual([true, false]);

  await buyer.device(settings.SALES_API_URL + data?.secureUrl, {
    method: 'POST',
    body: new URLSearchParams({ choice: 'accept' }),
  });
  expect(await isPaid(buyer)).toBe(true);
});

it('does not take a payment that the bank has left pending for a paid one', async () => {
  const buyer = await startInCart();
  const { data } = await buyer.request(actions.makePayment, newCard('2227'));
  await buyer.device(settings.SALES_API_URL + data?.secureUrl, {
    method: 'POST',
    body: new URLSearchParams({ choice: 'pending' }),
  });

  const { data: outcome } = await buyer.request(actions.makePayment, newCard());
  expect([outcome?.isPending, buyer.sent('/makePayment')]).toEqual([true, [expect.anything()]]);
});

it('takes no second payment while nobody can tell whether the first was taken', async () => {
  const buyer = await startInCart();
  buyer.standIn.play({ match: { path: '*/makeApplePayment' }, play: 'cutAfter' });
  buyer.standIn.play({ match: { path: '*/booking' }, play: 'status', status: 500, times: 2 });

  expect([
    failureIn(await buyer.request(actions.makeApplePayment, applePay())),
    failureIn(await buyer.request(actions.makePayment, newCard())),
    failureIn(await buyer.request(actions.makePayment, newCard())),
  ]).toEqual(['NETWORK_ERROR', 'NETWORK_ERROR', undefined]);
  expect(buyer.sent('/makePayment')).toEqual([]);
  expect(await isPaid(buyer)).toBe(true);
});

const HUB = '*/makePayment';
const READING = '*/booking';

it.each<[string, Fault[], [string, APITypes.Fate][]]>([
  [
    'the bank refuses the card, then the network is gone',
    [{ match: { path: READING }, play: 'cutBefore' }],
    [
      ['PAYMENT_REFUSED', { cause: 'bank', mayBeDone: false }],
      ['NOT_TAKEN', { cause: 'connection', mayBeDone: false }],
    ],
  ],
  [
    'the server fails',
    [{ match: { path: HUB }, play: 'status', status: 503 }],
    [['NOT_TAKEN', { cause: 'server', mayBeDone: false }]],
  ],
  [
    'the response is lost, and the network stays away',
    [
      { match: { path: HUB }, play: 'cutBefore' },
      { match: { path: READING }, play: 'cutBefore', times: 2 },
    ],
    [
      ['NETWORK_ERROR', { cause: 'connection', mayBeDone: true }],
      ['NETWORK_ERROR', { cause: 'connection', mayBeDone: true }],
    ],
  ],
  [
    'the response is lost, and the booking comes back empty',
    [
      { match: { path: HUB }, play: 'cutBefore' },
      { match: { path: READING }, play: 'empty' },
    ],
    [['NETWORK_ERROR', { cause: 'server', mayBeDone: true }]],
  ],
  [
    'the back end refuses it, and then fails to say why',
    [
      { match: { path: HUB }, play: 'status', status: 422 },
      { match: { path: READING }, play: 'status', status: 503 },
    ],
    [['CLIENT_ERROR', { cause: 'rules', mayBeDone: false }]],
  ],
])('tells what became of each payment when %s', async (_, faults, failures) => {
  const { request, standIn } = await startInCart();
  for (const fault of faults) standIn.play(fault);

  for (const [message, fate] of failures)
    expect((await request(actions.makePayment, newCard('3332'))).error?.content).toMatchObject({
      message,
      fate,
    });
});

it.each<[string, (buyer: Buyer) => Promise<object>]>([
  ['a card payment', ({ request }) => request(actions.makePayment, newCard())],
  ['Apple Pay', ({ request }) => request(actions.makeApplePayment, applePay())],
  [
    'a confirmation',
    ({ booking, request }) => request(actions.confirmBooking, booking()?.bookingNumber),
  ],
])("tells the bank's refusal from seats that are gone, for %s", async (_, pay) => {
  const buyer = await startInCart();
  const { bookingNumber } = buyer.booking()!;
  await getApi().saleCancelBooking(dataOf(await getApi().login()), bookingNumber);

  expect(failureIn(await pay(buyer))).toBe('SEATS_GONE');
});

describe('while a card payment is under way', () => {
  async function startPaying() {
    const buyer = await startInCart();
    buyer.standIn.play({ match: { path: '/Hub/*' }, play: 'delay', ms: 5000 });
    buyer.dispatch(actions.makePayment(newCard()));
    await buyer.settle();
    return buyer;
  }

  it('a payment by another card counts as a double tap', async () => {
    const { dispatch, pass, select, sent } = await startPaying();
    const onComplete = jest.fn();
    dispatch(actions.makeTokenPayment(savedCard('1112'), onComplete));
    await pass(1000);
    expect(select(selectors.paymentStatusSelector)).toBe('loading');

    await pass(4000);
    expect(select(selectors.paymentStatusSelector)).toBe('success');
    expect([sent('/makeTokenPayment'), onComplete.mock.calls]).toEqual([[], []]);
  });

  it('Apple Pay is turned down, so that its sheet can close', async () => {
    const { request, sent } = await startPaying();
    expect(failureIn(await request(actions.makeApplePayment, applePay()))).toBe(
      'Another payment is under way',
    );
    expect(sent('/makeApplePayment')).toEqual([]);
  });
});

it('lets go of the traveller if a reset has taken the booking away before Apple Pay is sent', async () => {
  const { dispatch, request, select, sent } = await startInCart();
  dispatch(actions.authorisePayment());
  dispatch(actions.resetSale());

  expect(failureIn(await request(actions.makeApplePayment, applePay()))).toBeDefined();
  expect(sent('/makeApplePayment')).toEqual([]);
  expect(select(Payment.selectors.isPayingSelector)).toBe(false);
});

it.each([
  [{ detail: 'No invoices' }, 'No invoices'],
  [undefined, 'unknown'],
])('gives the reason of a refused invoice, %j', async (body, failure) => {
  const { request, standIn } = await startInCart();
  standIn.play({ match: { path: '*/invoiceTest' }, play: 'status', status: 400, body });
  expect(failureIn(await request(actions.makePaymentWithInvoiceTest))).toBe(failure);
});

it('keeps the tickets when reloading them fails', async () => {
  const { booking, request, select, standIn } = await startInCart();
  await request(actions.makePayment, newCard());
  const wanted = { bookingNumber: booking()?.bookingNumber, email: booking()?.customer?.email };
  await request(actions.fetchTickets, wanted);
  standIn.setOffline(true);

  expect(failureIn(await request(actions.fetchTickets, wanted))).toBe('NETWORK_ERROR');
  expect(select(selectors.outboundTicketsSelector)).toHaveLength(1);
  expect(select(selectors.inboundTicketsSelector)).toBeUndefined();
});

it('never shows the tickets of one booking for the next', async () => {
  const { booking, reachCart, request, select } = await startInCart();
  await request(actions.makePayment, newCard());
  const wanted = { bookingNumber: booking()?.bookingNumber, email: booking()?.customer?.email };
  expect((await request(actions.fetchTickets, wanted)).data).toBeDefined();

  await reachCart();
  expect(select(selectors.outboundTicketsSelector)).toBeUndefined();
});
